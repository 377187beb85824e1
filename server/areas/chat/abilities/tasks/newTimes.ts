import { DAY_MS, fromWall, HOUR_MS, toWall } from '../../../../core/wallClock';
import type { StoredTask } from '../../../tasks/taskStore';
import { isWholeDay } from '../../answers/timeTexts';

export type NewTime = Pick<StoredTask, 'id' | 'title'> & { at: number };

/** So many of them come to one day, and so many tasks may be on it then. */
const MOST_MOVED = 3;
const MOST_THERE = 5;
const EVENING = 17 * HOUR_MS;

const RANKS = ['URGENT', 'HIGH', 'MEDIUM', 'LOW'];

/**
 * A place for each overdue task in the days to come, what matters most first, and else in their order. It keeps its
 * time of day. `others` are the tasks that have theirs already.
 */
export function newTimes(overdue: StoredTask[], others: StoredTask[], now: number, zone: string): NewTime[] {
  const wallNow = toWall(now, zone);
  const today = dayOf(wallNow);
  const there = others.map(({ startAt, dueAt }) => dayOf(toWall(startAt ?? dueAt ?? 0, zone)));
  const moved: number[] = [];
  const countOn = (day: number, days: number[]) => days.filter((one) => one === day).length;
  const isFull = (day: number) =>
    countOn(day, moved) >= MOST_MOVED || countOn(day, [...there, ...moved]) >= MOST_THERE;

  const ranked = [...overdue].sort((a, b) => RANKS.indexOf(a.priority) - RANKS.indexOf(b.priority));
  const times = ranked.map(({ id, title, startAt, dueAt }) => {
    const from = startAt ?? dueAt ?? now;
    const clock = toWall(from, zone) % DAY_MS;
    // What has the whole day still needs some of it.
    const isLate = wallNow % DAY_MS > (isWholeDay(from, zone) ? EVENING : clock - HOUR_MS);
    let day = isLate ? today + 1 : today;
    while (isFull(day)) day++;
    moved.push(day);
    return { id, title, at: fromWall(day * DAY_MS + clock, zone) };
  });
  return times.sort((a, b) => a.at - b.at);
}

const dayOf = (wall: number) => Math.floor(wall / DAY_MS);
