import type { FocusHistoryRecord } from '../focusHistory';
import { categoryTotals } from './categoryTotals';
import { sessionsWithin } from './focusSessions';
import { focusStats } from './focusStats';
import { periodAt, type Timeframe } from './periods';
import { topTasks } from './topTasks';
import { capacityPeriods } from './trendPeriods';

const YEAR_MS = 365 * 86_400_000;

/** The same numbers from 0 to 1 for the same seed. */
function randomOf(seed: number) {
  let state = seed;
  return (below = 1) => {
    state = (state * 48_271) % 2_147_483_647;
    return (state / 2_147_483_647) * below;
  };
}

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

test.each([1, 2, 3, 4, 5])('all insights agree with a plain count of the sessions (seed %i)', (seed) => {
  const random = randomOf(seed);
  const records = Array.from({ length: 600 }, (_, id) => {
    const end = new Date(Date.UTC(2026, 0, 1) + random(YEAR_MS)).toISOString();
    const taskId = Math.floor(random(6));
    const task = taskId ? { id: taskId, title: `Task ${taskId}`, category: null, tags: [] } : null;
    return { id, mode: 'focus', elapsedSec: Math.floor(random(9000)), createdAt: end, finishedAt: end, task };
  }) as unknown as FocusHistoryRecord[];

  for (let round = 0; round < 60; round++) {
    const today = new Date(2026, 0, 1 + Math.floor(random(365)));
    const key = [today.getFullYear(), today.getMonth() + 1, today.getDate()]
      .map((part) => String(part).padStart(2, '0'))
      .join('-');
    const weekStart = today.getDate() - today.getDay();
    const windows: [Timeframe, Date, Date][] = [
      ['day', today, new Date(2026, today.getMonth(), today.getDate() + 1)],
      ['week', new Date(2026, today.getMonth(), weekStart), new Date(2026, today.getMonth(), weekStart + 7)],
      ['month', new Date(2026, today.getMonth(), 1), new Date(2026, today.getMonth() + 1, 1)],
    ];
    for (const [timeframe, start, end] of windows) {
      const counted = records.filter(({ finishedAt }) => {
        const time = Date.parse(finishedAt ?? '');
        return time >= start.getTime() && time < end.getTime();
      });
      const period = periodAt(timeframe, 0, key);
      const bars = focusStats(records, timeframe, period, Math.floor(random(24)));
      const inView = sessionsWithin(records, period);
      const seconds = sum(counted.map(({ elapsedSec }) => elapsedSec));
      expect([
        sum(bars.map(({ focusSeconds }) => focusSeconds)),
        sum(bars.map(({ sessions }) => sessions)),
      ]).toEqual([seconds, counted.length]);
      expect(sum(categoryTotals(inView, new Map()).map(({ minutes }) => minutes))).toBe(
        sum(counted.map(({ elapsedSec }) => Math.round(elapsedSec / 60))),
      );
      expect(sum(topTasks(inView, new Map(), 9).map(({ sessions }) => sessions))).toBe(
        counted.filter(({ task }) => task).length,
      );
      if (timeframe === 'day') continue;
      const days = new Set(counted.map(({ finishedAt }) => new Date(finishedAt ?? '').toDateString())).size;
      expect(capacityPeriods(records, timeframe, key).at(-1)).toMatchObject({
        daysWithData: days,
        average: days && Math.round((seconds / days / 3600) * 100) / 100,
      });
    }
  }
});
