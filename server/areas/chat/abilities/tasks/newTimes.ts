import { PRIORITY_WEIGHT } from '../../../../../src/domain/tasks/task';
import { dayNumberAt } from '../../../../../src/domain/time/zoneClock';
import { DAY_MS, fromWall, HOUR_MS, toWall } from '../../../../core/wallClock';
import { beginTime } from '../../../tasks/dueTime';
import type { StoredTask } from '../../../tasks/taskStore';
import { isWholeDay } from '../../answers/timeTexts';

/** A day with so many tasks gets no more of them. */
const MOST_A_DAY = 3;
const EVENING = 17 * HOUR_MS;

/**
 * A place for each overdue task in the days to come, what matters most first, and else in their order. It keeps its
 * time of day. `others` are the tasks that have theirs already.
 */
export function newTimes(overdue: StoredTask[], others: StoredTask[], now: number, zone: string) {
  const today = dayNumberAt(now, zone);
  const taken = others.map(({ startAt, dueAt }) => dayNumberAt(startAt ?? dueAt ?? 0, zone));

  const ranked = [...overdue].sort((a, b) => PRIORITY_WEIGHT[b.priority] - PRIORITY_WEIGHT[a.priority]);
  const times = ranked.map((task) => {
    const from = beginTime(task, zone) ?? now;
    const clock = toWall(from, zone) % DAY_MS;
    // What has the whole day still needs some of it.
    const isLate = toWall(now, zone) % DAY_MS > (isWholeDay(from, zone) ? EVENING : clock - HOUR_MS);
    let day = isLate ? today + 1 : today;
    while (taken.filter((one) => one === day).length >= MOST_A_DAY) day++;
    taken.push(day);
    return { id: task.id, at: fromWall(day * DAY_MS + clock, zone) };
  });
  return times.sort((a, b) => a.at - b.at);
}
