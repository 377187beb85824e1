import type { TimelineEvent } from './timelineEvents';

const MORNING = 7 * 60;
/** Above what it leads to. */
const MARGIN = 10;

interface Shown {
  events: readonly TimelineEvent[];
  /** The minute of today, when today is among the days. */
  now: number | null;
  /** How many minutes can be seen at once. */
  visible: number;
}

/** The minute at the top of a timeline that opens: its first event, or the morning, or else the hours that have come by now. */
export function firstScroll({ events, now, visible }: Shown): number {
  const first = events.length > 0 ? Math.min(...events.map(({ start }) => start)) : MORNING;
  const isTooFar = now !== null && now > first + visible * 0.8;
  return Math.max(0, (isTooFar ? now - visible / 2 : first) - MARGIN);
}
