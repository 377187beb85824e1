import { fromWall, toWall } from '../../core/wallClock';
import type { StoredTask } from './taskStore';

const DAY_MS = 86_400_000;

/**
 * Until when a task is in time. Midnight without a start is how all-day appointments are written, and stands for the last
 * minute of that day, as the app has it, too. For somebody whose days begin later it lasts until then.
 */
export function dueTime(
  { startAt, dueAt }: Pick<StoredTask, 'startAt' | 'dueAt'>,
  zone: string,
  dayStartMs = 0,
): number | null {
  if (startAt !== null || dueAt === null) return dueAt;
  const wall = toWall(dueAt, zone);
  return wall % DAY_MS === 0 ? fromWall(wall + DAY_MS + dayStartMs - 60_000, zone) : dueAt;
}
