import { clock } from '../../src/platform/clock';

export interface Mail {
  to: string;
  subject: string;
  /** The six digits that the mail brings, when it brings some. */
  code?: string;
  link?: string;
  /** What else it says, and the address at its bottom that ends mails of its kind. Neither goes to the terminal. */
  text?: string;
  unsubscribe?: string;
  sentAt: string;
}

export interface DevicePush {
  userId: string;
  /** Names the device. */
  token: string;
  title: string;
  body: string;
  data: Record<string, unknown>;
  /** For the app's icon. */
  badge: number;
  sentAt: string;
}

/** Mails and device pushes go to the terminal, and stay in memory for the tests to read. */
export class Outbox {
  readonly mails: Mail[] = [];
  readonly pushes: DevicePush[] = [];

  constructor(private readonly log: (line: string) => void) {}

  mail(mail: Omit<Mail, 'sentAt'>): void {
    keep(this.mails, { ...mail, sentAt: new Date(clock.now()).toISOString() });
    this.log(`✉  ${mail.to}: ${[mail.subject, mail.code, mail.link].filter(Boolean).join('  ')}`);
  }

  push(push: Omit<DevicePush, 'sentAt'>): void {
    keep(this.pushes, { ...push, sentAt: new Date(clock.now()).toISOString() });
    this.log(`🔔 ${push.title}`);
  }
}

function keep<T>(list: T[], item: T): void {
  list.push(item);
  if (list.length > 500) list.shift();
}
