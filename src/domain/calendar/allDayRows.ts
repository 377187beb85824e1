import { daysBetween } from './dateKeys';
import type { AllDayItem } from './timelineEvents';

/** Where a task of whole days lies above the timeline, in rows and in columns of days. */
export interface AllDayChip extends AllDayItem {
  row: number;
  from: number;
  to: number;
}

/** Packs them into few rows; two that share a day never share a row. */
export function packAllDayRows(items: readonly AllDayItem[], days: readonly string[]): AllDayChip[] {
  const [first = '', last = ''] = [days[0], days.at(-1)];
  const rowEnds: string[] = [];
  return items
    .filter(({ start, end }) => end >= first && start <= last)
    .sort((a, b) => compare(a.start, b.start) || compare(b.end, a.end))
    .map((item) => {
      const free = rowEnds.findIndex((end) => end < item.start);
      const row = free < 0 ? rowEnds.length : free;
      rowEnds[row] = item.end;
      const from = Math.max(0, daysBetween(first, item.start));
      return { ...item, row, from, to: Math.min(days.length - 1, daysBetween(first, item.end)) };
    });
}

const compare = (a: string, b: string) => (a < b ? -1 : Number(a > b));
