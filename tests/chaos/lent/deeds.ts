import type { SeededAccount } from '../../../server/core/scenes';
import type { Device } from '../device';
import { DAY } from '../health/keeper';
import type { Random } from '../random';
import type { Service } from '../service';

export type LentApp = typeof import('./app');
export type Who = 'Ada' | 'Bo';

interface Deed {
  who: Who;
  kind: keyof typeof KINDS;
  /** Stands in its record, and in no other. */
  name: string;
  /** It was stored, and nothing may lose it from then on. */
  counts: boolean;
}

interface Kind {
  weight: number;
  make(app: LentApp, name: string, plan: number): unknown;
  /** Whose it is, by its name. */
  served: string;
  /** Where people can't name it. */
  nameOf?(number: number): string;
  storedAs?(name: string): string;
}

const dayOf = (number: number) => new Date(Date.UTC(2025, 0, 1 + number)).toISOString().slice(0, 10);
const SAID = `select user_id from chat_messages where role = 'user' and instr(text, ?)`;

const KINDS = {
  task: {
    weight: 4,
    make: (app, title) => app.addTask({ title }),
    served: 'select user_id from tasks where title = ?',
  },
  bill: {
    weight: 3,
    make: (app, name) =>
      app.subscriptions.create({
        name,
        price: 5,
        currency: 'EUR',
        billingCycle: 'monthly',
        startDate: '2026-01-31',
        category: null,
        notes: null,
        renewalReminderEnabled: false,
        renewalReminderLeadDays: 1,
        renewalReminderTime: '09:00',
      }),
    served: 'select user_id from subscriptions where instr(fields, ?)',
  },
  habit: {
    weight: 2,
    make: (app, title) => app.createHabit({ title }),
    served: 'select user_id from habits where title = ?',
  },
  note: {
    weight: 3,
    make: (app, note) => app.changeCycleDay(dayOf(Number(/\d+/.exec(note))), { note }),
    served: 'select user_id from cycles where instr(record, ?)',
  },
  dose: {
    weight: 3,
    make: (app, date, planId) => app.takeDose({ planId, timeSlot: '08:00', date }),
    served: 'select user_id from taken_doses where date = ?',
    nameOf: dayOf,
  },
  cup: {
    weight: 2,
    make: (app, amount) => app.enqueueWaterLog(Number(amount), DAY),
    served: 'select user_id from cups where amount_ml = ?',
    nameOf: (number) => String(100 + number),
    storedAs: (amount) => `"amountMl":${amount}`,
  },
  meal: { weight: 2, make: (app, text) => app.eat(text), served: SAID },
  chat: { weight: 4, make: () => undefined, served: SAID },
} satisfies Record<string, Kind>;

/** What people do on a device that isn't theirs alone. */
export class Deeds {
  readonly all: Deed[] = [];

  constructor(
    private readonly random: Random,
    private readonly accounts: Record<Who, SeededAccount>,
    private readonly plans: Record<Who, number>,
  ) {}

  noteStored = (key: string, value: unknown): void => {
    const isChat = key === 'chat-storage-v2';
    if (!isChat && key !== 'pending_requests_queue') return;
    const text = String(value);
    for (const deed of this.all) {
      const { storedAs }: Kind = KINDS[deed.kind];
      if (!deed.counts && isChat === (deed.kind === 'chat'))
        deed.counts = text.includes(storedAs?.(deed.name) ?? deed.name);
    }
  };

  act(who: Who, device: Device): void {
    const app = device.app as LentApp | null;
    if (!app?.isReady() || app.userId() !== this.accounts[who].id || !device.isSettled) return;
    const weights = Object.fromEntries(Object.entries(KINDS).map(([kind, { weight }]) => [kind, weight]));
    const kind = this.random.weighted(weights) as keyof typeof KINDS;
    const { make, nameOf }: Kind = KINDS[kind];
    const number = this.all.length + 1;
    const name = nameOf?.(number) ?? `${who}${number}.`;
    device.parts.log(`${who} makes the ${kind} ${name}`);
    this.all.push({ who, kind, name, counts: false });
    const refused = (error: unknown) => device.parts.log(`${name} is refused: ${error}`);
    if (kind === 'chat') this.say(app, name);
    else Promise.resolve(make(app, name, this.plans[who])).catch(refused);
  }

  private say(app: LentApp, text: string): void {
    const known = this.random.chance(0.5) ? this.random.pick(app.conversationIds()) : undefined;
    const id = known ?? app.newChat(false);
    void app.openChat(id).then(() => app.send(id, text));
  }

  /** What isn't with the one who did it, or not once. */
  judge({ running }: Service): string[] {
    const { db } = running.service;
    return this.all.flatMap(({ who, kind, name, counts }) => {
      const owners = db.prepare(KINDS[kind].served).pluck().all(name) as string[];
      const what = `the ${kind} ${name} of ${who}`;
      return [
        owners.some((id) => id !== this.accounts[who].id) && `${what} is with somebody else`,
        owners.length > 1 && `${what} is there ${owners.length} times`,
        owners.length === 0 && counts && `${what} is lost`,
      ].filter((complaint) => complaint !== false);
    });
  }
}
