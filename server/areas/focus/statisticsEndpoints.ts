import { dayNumber } from '../../../src/domain/calendar/dateKeys';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import type { Db } from '../../core/database';
import { type Endpoint, endpoint } from '../../core/endpoint';
import { wallText } from '../../core/wallClock';
import { userDays, weekOf } from '../tasks/userDay';
import type { SettingsOf } from './focusSettings';
import { type StoredSession, sessionStore, taskOf } from './sessionStore';

const WEEKLY_GOAL_SEC = 20 * 3600;

/** Figures about finished sessions, by the user's own days; times are seconds. */
export function statisticsEndpoints({ db }: Service, settingsOf: SettingsOf): Endpoint[] {
  const workOf = finishedWork(db);
  const totalsOf = focusTotals(db);

  return [
    endpoint({
      method: 'GET',
      path: '/api/focus/stats',
      handle({ user }) {
        const { sessions, today } = workOf(user.id);
        return {
          ...totalsOf(user.id),
          weeklyGoal: WEEKLY_GOAL_SEC,
          lastFocusDate: sessions[0]?.wall.slice(0, 10) ?? null,
          weeklyFocusTime: sum(sessions.filter(({ day }) => weekOf(day) === weekOf(today))),
          settings: settingsOf(user.id),
        };
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/focus/stats/today',
      handle({ user }) {
        const { sessions, today } = workOf(user.id);
        const ofToday = sessions.filter(({ day }) => day === today);
        return {
          focusTime: sum(ofToday),
          completedSessions: ofToday.length,
          settings: settingsOf(user.id),
        };
      },
    }),
    ...Object.entries(SHARES).map(([path, shareOf]) =>
      endpoint({
        method: 'GET',
        path: `/api/focus/stats/${path}`,
        handle({ user }) {
          const shares: Record<string, number> = {};
          for (const session of workOf(user.id).sessions) {
            const share = shareOf(session);
            if (share) shares[share] = (shares[share] ?? 0) + session.elapsedSec;
          }
          return shares;
        },
      }),
    ),
    endpoint({ method: 'GET', path: '/api/focus/stats/ai-insights', handle: () => null }),
  ];
}

/** What a user has worked since the beginning; the streak is counted in days. */
export function focusTotals(db: Db) {
  const workOf = finishedWork(db);
  return (userId: string) => {
    const { sessions, today } = workOf(userId);
    return {
      totalFocusTime: sum(sessions),
      completedSessions: sessions.length,
      currentStreak: streak(new Set(sessions.map(({ day }) => day)), today),
    };
  };
}

/** Days as YYYY-MM-DD; of what began before `since` only the rest counts. */
export interface WorkedSpan {
  first: string;
  last: string;
  since?: number;
}

/** How long a user has worked, in seconds, and in how many sessions: in a span or ever, all or what `isMeant`. */
export function focusWithin(db: Db) {
  const workOf = finishedWork(db);
  return (
    userId: string,
    span?: WorkedSpan | null,
    isMeant: (one: StoredSession) => boolean = () => true,
  ) => {
    const [first, last] = span ? [dayNumber(span.first), dayNumber(span.last)] : [-Infinity, Infinity];
    const sessions = workOf(userId)
      .sessions.filter((one) => first <= one.day && one.day <= last && isMeant(one))
      .map((one) => {
        const secondsSince = (Date.parse(one.finishedAt ?? one.startedAt) - (span?.since ?? 0)) / 1000;
        return { ...one, elapsedSec: Math.min(one.elapsedSec, secondsSince) };
      })
      .filter(({ elapsedSec }) => !span?.since || elapsedSec > 0);
    return { seconds: sum(sessions), sessions: sessions.length };
  };
}

function finishedWork(db: Db) {
  const store = sessionStore(db);
  const dayOf = userDays(db);
  return (userId: string) => {
    const { of, zone } = dayOf(userId);
    const sessions = store.worked(userId).map((session) => {
      const end = Date.parse(session.finishedAt ?? session.startedAt);
      return { ...session, day: of(end), wall: wallText(end, zone) };
    });
    return { sessions, today: of(clock.now()) };
  };
}

interface Worked extends StoredSession {
  /** The end on the user's clocks, YYYY-MM-DD HH:mm:ss. */
  wall: string;
}

/** What the seconds of all sessions are shared among. */
const SHARES: Record<string, (session: Worked) => string | undefined> = {
  aggregated: ({ wall }) => wall.slice(0, 10),
  'top-tasks': (session) => taskOf(session)?.title,
  'hourly-baseline': ({ wall }) => wall.slice(11, 13),
  'capacity-trend': ({ wall }) => wall.slice(0, 7),
};

const sum = (sessions: StoredSession[]): number =>
  sessions.reduce((total, { elapsedSec }) => total + elapsedSec, 0);

/** Days in a row until today, or until yesterday while today has none yet. */
function streak(days: ReadonlySet<number>, today: number): number {
  let day = days.has(today) ? today : today - 1;
  let count = 0;
  while (days.has(day--)) count++;
  return count;
}
