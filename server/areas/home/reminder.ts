import type { PushNotificationData } from '../../../src/domain/messages/notificationRoute';
import type { ChatLanguage } from '../chat/understanding/languageOf';
import type { MailSwitch } from '../profile/wantedMails';

/** Something of which a user is to hear at a time. */
export interface Reminder {
  userId: string;
  /** Names the record among all of its user. */
  about: string;
  at: number;
  /** For what comes at a time of the user's day, their zone: it comes once there, however far they travel on that day. */
  zone?: string;
  /** What it is about comes once, even if the time of its reminder is changed after it was told. */
  occasion?: number;
  /** Null when it has settled itself meanwhile. */
  write(language: ChatLanguage): ReminderWords | null;
}

interface ReminderWords {
  text: string;
  /** Of the message in the chat. */
  metadata?: object;
  /** Leads to a screen of its own and takes the message's place, where a device can get it. */
  push?: { title: string; data: PushNotificationData };
  /** The user doesn't want to hear of it in the chat. */
  isSilent?: boolean;
  mail?: { kind: MailSwitch; subject: string };
}

/** What falls due from one moment to another, page by page. */
export type ReminderSource = (from: number, to: number) => Iterable<Reminder[]>;
