import { createHash } from 'node:crypto';
import { z } from 'zod';
import { dayNumber } from '../../../src/domain/calendar/dateKeys';
import type { Trend, YearReviewData, YearTitle } from '../../../src/domain/reports/yearReview';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint } from '../../core/endpoint';
import { DAY_MS } from '../../core/wallClock';
import { keywordsOf } from '../chat/keywords';
import { withoutAppsWords } from '../chat/withoutAppsWords';
import { billSums } from '../subscriptions/billSums';
import { bills } from '../subscriptions/bills';
import { userDays } from '../tasks/userDay';
import { type DayFigures, figures, totalOf } from './figures';

const MOST_KEYWORDS = 12;

/** A calendar year of somebody's records, by their own days. */
export function yearReviewEndpoint(service: Service): Endpoint {
  const { db } = service;
  const daysOfYear = figures(db);
  const dayOf = userDays(db);
  const subscriptions = bills(service);
  const sumsOf = billSums(service);
  const findUser = db.prepare<[string], YearReviewData['user']>(
    'SELECT user.name AS nickname, user.image AS avatarUrl FROM user WHERE id = ?',
  );
  // What is said in private never ends up in a picture for friends.
  const findMessages = db.prepare<[string, number, number], { at: number; text: string; role: string }>(`
    SELECT chat_messages.at, substr(text, 1, 2000) AS text, role FROM chat_messages
    JOIN conversations ON conversations.id = conversation_id
    WHERE chat_messages.user_id = ? AND at BETWEEN ? AND ? AND role != 'function' AND NOT is_private
    ORDER BY chat_messages.at`);
  const findBreakdowns = db.prepare<[string, number, number], { at: number }>(
    'SELECT at FROM breakdowns WHERE user_id = ? AND at BETWEEN ? AND ?',
  );
  const findSavedFood = db.prepare<[string, number, number], { at: number }>(`
    SELECT consumed_at AS at FROM fridge_consumptions
    WHERE user_id = ? AND consumed_at BETWEEN ? AND ? AND was_good`);

  return endpoint({
    method: 'GET',
    path: '/api/year-review/:year',
    params: z.object({ year: z.coerce.number().int().min(2000).max(2999) }),
    handle({ user, params: { year }, serviceUrl }): YearReviewData {
      const [first, last] = [`${year}-01-01`, `${year}-12-31`];
      const days = daysOfYear(user.id, first, last);
      const total = totalOf(days);
      const { of } = dayOf(user.id);
      const [start, end] = [dayNumber(first), dayNumber(last)];
      /** With room for the zone and a day that begins late. */
      const about = [user.id, (start - 2) * DAY_MS, (end + 3) * DAY_MS] as const;
      const inYear = ({ at }: { at: number }) => of(at) >= start && of(at) <= end;

      const messages = findMessages.all(...about).filter(inYear);
      const own = messages.filter(({ role }) => role === 'user').map(({ text }) => withoutAppsWords(text));
      const breakdowns = findBreakdowns.all(...about).filter(inYear).length;
      const fridgeItemsSaved = findSavedFood.all(...about).filter(inYear).length;
      const managed = subscriptions.list(user.id).length;
      const today = of(clock.now());
      const active = daysUntil(days, today - start + 1);
      const [firstMessage] = messages;
      const talking = firstMessage ? Math.min(today, end) - of(firstMessage.at) + 1 : 0;
      const [best] = [...days].sort((a, b) => b.focusSec - a.focusSec);

      return {
        year,
        user: findUser.get(user.id) ?? {},
        cover: { totalTasksCompleted: total.tasks, totalFocusTimeSeconds: total.focusSec },
        focus: {
          totalFocusTimeSeconds: total.focusSec,
          mostFocusedDay: best?.focusSec ? { date: best.day, totalSeconds: best.focusSec } : null,
          monthlyHeatmap: Object.fromEntries(
            days.flatMap(({ day, focusSec }) => (focusSec >= 60 ? [[day, Math.floor(focusSec / 60)]] : [])),
          ),
          improvement: trendOf(active.map(({ focusSec }) => focusSec)),
          productivityBoost: trendOf(active.map(({ tasks }) => tasks)),
        },
        execution: { totalDecompositions: breakdowns },
        conversation: {
          totalMessages: messages.length,
          topKeywords: keywordsOf(own)
            .slice(0, MOST_KEYWORDS)
            .map(({ keyword, count }) => ({ word: keyword, count })),
        },
        lifeManagement: {
          fridgeItemsSaved,
          subscriptionsManaged: managed,
          habitsTracked: total.checkIns,
          savedFromADHDTax: savedBy(user.id, first, last),
        },
        summary: {
          titleKey: titleOf(Math.max(active.length, talking), {
            focus_master: total.focusSec / 3600 / 100,
            task_crusher: total.tasks / 300,
            habit_warrior: total.checkIns / 300,
            conversation_pioneer: messages.length / 1000,
            decompose_expert: breakdowns / 50,
            life_organizer: (fridgeItemsSaved + 2 * managed) / 60,
          }),
          referralLink: `${serviceUrl}/?invite=${inviteCode(user.id)}`,
        },
      };
    },
  });

  /** What cancelled bills would have asked for in a year until now. */
  function savedBy(userId: string, first: string, last: string) {
    const { saved, savedBills, currency } = sumsOf(userId, { first, last });
    return savedBills ? { amount: Math.round(saved), currency, pausedSubscriptions: savedBills } : null;
  }
}

/** From the first day on which something was done to today; the rest of the year says nothing yet. */
function daysUntil(days: DayFigures[], today: number): DayFigures[] {
  const until = days.slice(0, Math.max(0, today));
  const first = until.findIndex(({ tasks, sessions, checkIns }) => tasks + sessions + checkIns > 0);
  return first === -1 ? [] : until.slice(first);
}

const QUARTER = 91;
/** Smaller changes are chance. */
const LEAST_CHANGE = 3;

/** The last three months against the first ones, which must not overlap. */
function trendOf(days: number[]): Trend | null {
  if (days.length < 2 * QUARTER) return null;
  const sum = (part: number[]) => part.reduce((whole, value) => whole + value, 0);
  const before = sum(days.slice(0, QUARTER));
  if (before === 0) return null;
  const change = Math.round((sum(days.slice(-QUARTER)) / before - 1) * 100);
  const trend = Math.abs(change) < LEAST_CHANGE ? 'stable' : change > 0 ? 'up' : 'down';
  return { trend, percentage: Math.abs(change) };
}

const YOUNG_DAYS = 30;

/** What stands out most, each figure measured by a full year of it. */
function titleOf(days: number, shares: Partial<Record<YearTitle, number>>): YearTitle {
  const [[title, share] = ['rising_star', 0]] = Object.entries(shares).sort(([, a], [, b]) => b - a);
  return days < YOUNG_DAYS || share < 0.05 ? 'rising_star' : (title as YearTitle);
}

/** Short, so that the code that friends scan stays coarse; it doesn't tell who the user is. */
const inviteCode = (userId: string) =>
  createHash('sha256').update(`invite ${userId}`).digest('hex').slice(0, 8);
