import type { Task } from '@/domain/tasks/task';
import { daysBetween } from './dateKeys';
import { getMonthWeeks } from './months';
import { getTaskPlacement, startMinuteOf, type TaskPlacement } from './taskPlacement';

/** As many bars as a day has room for. */
export const MONTH_MAX_LANES = 3;

/** A day's piece of a task's bar. */
export interface LaneCell {
  task: Task;
  /** Whether the bar begins or ends here; else it comes from, or goes on to, another day. */
  roundStart: boolean;
  roundEnd: boolean;
  /** On the first day of each week. */
  showTitle: boolean;
}

export interface DayLayout {
  /** As many for each day of a week, so that bars go straight through; null where a day has none at that height. */
  lanes: (LaneCell | null)[];
  /** Bars that found no room. */
  hidden: number;
}

/** Lays out the bars of a month, and those of the neighbouring months' days in its first and last week. */
export function buildMonthLanes(tasks: readonly Task[], month: string): Record<string, DayLayout> {
  const bars = tasks.flatMap((task) => {
    const placement = task.isRecurrenceTemplate ? null : getTaskPlacement(task);
    return placement ? [{ task, placement, ...barDays(placement) }] : [];
  });
  const days: Record<string, DayLayout> = {};
  for (const week of getMonthWeeks(month)) layOutWeek(week, bars, days);
  return days;
}

interface Bar {
  task: Task;
  placement: TaskPlacement;
  start: string;
  end: string;
}

/** The part of a bar that lies in one week. */
interface Segment extends Bar {
  from: number;
  to: number;
}

/** What has a time stands on its first day alone. */
const barDays = (placement: TaskPlacement) =>
  placement.kind === 'timed'
    ? { start: placement.date, end: placement.date }
    : { start: placement.start, end: placement.end };

function layOutWeek(week: string[], bars: Bar[], days: Record<string, DayLayout>): void {
  const [first = '', last = ''] = [week[0], week[6]];
  const segments = bars
    .filter(({ start, end }) => start <= last && end >= first)
    .map((bar) => ({
      ...bar,
      from: Math.max(0, daysBetween(first, bar.start)),
      to: Math.min(6, daysBetween(first, bar.end)),
    }))
    .sort(byRoom);
  const layouts = week.map((): DayLayout => ({ lanes: [], hidden: 0 }));
  for (const segment of segments) {
    const covered = layouts.slice(segment.from, segment.to + 1);
    const lane = LANES.find((place) => covered.every(({ lanes }) => !lanes[place]));
    for (const [index, layout] of covered.entries()) {
      if (lane === undefined) layout.hidden += 1;
      else layout.lanes[lane] = cellOf(segment, index, first, last);
    }
  }
  const used = Math.max(...layouts.map(({ lanes }) => lanes.length));
  for (const [column, day] of week.entries()) {
    const { lanes = [], hidden = 0 } = layouts[column] ?? {};
    days[day] = { lanes: Array.from({ length: used }, (_, lane) => lanes[lane] ?? null), hidden };
  }
}

const LANES = Array.from({ length: MONTH_MAX_LANES }, (_, lane) => lane);

const cellOf = ({ task, start, end, from, to }: Segment, index: number, first: string, last: string) => ({
  task,
  roundStart: index === 0 && start >= first,
  roundEnd: from + index === to && end <= last,
  showTitle: index === 0,
});

/** Long bars first, so that they stay at one height; then by day and time. */
const byRoom = (a: Segment, b: Segment): number =>
  Number(b.to > b.from) - Number(a.to > a.from) ||
  a.from - b.from ||
  b.to - b.from - (a.to - a.from) ||
  startMinuteOf(a.placement) - startMinuteOf(b.placement);
