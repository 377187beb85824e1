import { z } from 'zod';
import { addDaysToKey, daysBetween } from '../../../src/domain/calendar/dateKeys';
import {
  type CycleSettings,
  type FlowLevel,
  NO_CYCLE,
  sanitizeCycleSettings,
} from '../../../src/domain/health/cycle';
import { withCycleChanges } from '../../../src/domain/health/cycleChanges';
import type { Service } from '../../core/area';
import { changeClock } from '../../core/changeClock';
import type { Db } from '../../core/database';
import { CHANGED_ELSEWHERE, type Endpoint, endpoint, refuse } from '../../core/endpoint';
import { iso } from '../../core/wallClock';
import { day } from './day';

const loggedDay = z.object({
  date: day,
  flow: z.string().nullish(),
  symptoms: z.array(z.string()).nullish(),
  note: z.string().nullish(),
});

/** The whole record of somebody's cycle. A device says on which version its change builds, so that none is wiped out. */
export function cycleEndpoints({ db }: Service): Endpoint[] {
  const store = cycleStore(db);
  return [
    endpoint({
      method: 'GET',
      path: '/api/health/cycle',
      handle({ user }) {
        const { record, updatedAt } = store.find(user.id) ?? { record: NO_CYCLE, updatedAt: null };
        const days = Object.entries(record.days).map(([date, entry]) => ({
          date,
          ...entry,
          note: entry.note || null,
        }));
        return { ...record, updatedAt, days };
      },
    }),
    endpoint({
      method: 'PUT',
      path: '/api/health/cycle',
      body: z.object({
        cycleLength: z.number(),
        periodLength: z.number(),
        days: z.array(loggedDay).max(1000),
        /** Null for none; devices that don't know of it replace whatever is there. */
        updatedAt: z.string().nullable().optional(),
      }),
      handle({ user, body: { updatedAt, days, ...lengths } }) {
        const held = store.find(user.id);
        if (updatedAt !== undefined && updatedAt !== (held?.updatedAt ?? null)) {
          throw refuse(409, CHANGED_ELSEWHERE);
        }
        const entries = Object.fromEntries(days.map(({ date, ...entry }) => [date, entry]));
        return { updatedAt: store.save(user.id, sanitizeCycleSettings({ ...lengths, days: entries })) };
      },
    }),
  ];
}

export function cycleStore(db: Db) {
  const tick = changeClock(db);
  const find = db.prepare<[string], { record: string; updatedAt: number }>(
    'SELECT record, updated_at AS updatedAt FROM cycles WHERE user_id = ?',
  );
  const save = db.prepare('INSERT OR REPLACE INTO cycles VALUES (?, ?, ?)');
  const store = {
    find(userId: string): { record: CycleSettings; updatedAt: string } | null {
      const row = find.get(userId);
      return row ? { record: JSON.parse(row.record), updatedAt: iso(row.updatedAt) } : null;
    },
    save(userId: string, record: CycleSettings): string {
      const updatedAt = tick();
      save.run(userId, JSON.stringify(record), updatedAt);
      return iso(updatedAt);
    },
    read: (userId: string): CycleSettings => store.find(userId)?.record ?? NO_CYCLE,
    /** Whether a day is one of the period. */
    isOfPeriod: (userId: string, date: string): boolean => !!store.read(userId).days[date]?.flow,
    /** Notes a period from its first day to its last one, and answers the days of it that are new. */
    markPeriod(userId: string, first: string, last: string): string[] {
      const all = Array.from({ length: daysBetween(first, last) + 1 }, (_, at) => addDaysToKey(first, at));
      const days = all.filter((date) => !store.isOfPeriod(userId, date));
      setFlow(userId, days, 'unspecified');
      return days;
    },
    unmarkPeriod: (userId: string, days: string[]): void => setFlow(userId, days, null),
  };
  function setFlow(userId: string, days: string[], flow: FlowLevel | null): void {
    const changes = days.map((date) => ({ date, flow }));
    store.save(userId, withCycleChanges(store.read(userId), changes));
  }
  return store;
}
