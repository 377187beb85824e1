import { DAY_MINUTES } from './taskPlacement';
import type { TimelineEvent } from './timelineEvents';

/** A place in a day: minutes from the top, and shares of the day's width. */
interface Place {
  top: number;
  height: number;
  left: number;
  width: number;
}

export interface PlacedEvent extends Place {
  event: TimelineEvent;
}

/** Stands for the events that found no column. */
export interface PlacedRest extends Place {
  count: number;
}

/** A shorter event is drawn this high, so that its title can be read and its block be hit. */
const LEAST_HEIGHT = 20;

/**
 * Lays events that overlap side by side; each becomes as wide as its neighbours leave it room for. Where they take more
 * than `most` columns, the last one only counts the others.
 */
export function placeSideBySide(
  events: readonly TimelineEvent[],
  most = Number.POSITIVE_INFINITY,
): { placed: PlacedEvent[]; rests: PlacedRest[] } {
  const boxes = events.map(boxOf).sort((a, b) => a.top - b.top || b.height - a.height);
  const placed: PlacedEvent[] = [];
  const rests: PlacedRest[] = [];
  const close = () => {
    if (group.length <= most) return placed.push(...spread(group, group.length));
    const others = group.slice(most - 1).flat();
    const top = Math.min(...others.map((box) => box.top));
    const height = Math.max(...others.map(bottomOf)) - top;
    rests.push({ count: others.length, top, height, left: (most - 1) / most, width: 1 / most });
    return placed.push(...spread(group.slice(0, most - 1), most));
  };
  let group: Box[][] = [];
  let groupEnd = 0;
  for (const box of boxes) {
    if (box.top >= groupEnd) {
      close();
      group = [];
    }
    const column = group.find((others) => bottomOf(others.at(-1)) <= box.top);
    if (column) column.push(box);
    else group.push([box]);
    groupEnd = Math.max(groupEnd, bottomOf(box));
  }
  close();
  return { placed, rests };
}

type Box = Pick<PlacedEvent, 'event' | 'top' | 'height'>;

function boxOf(event: TimelineEvent): Box {
  const end = Math.min(event.end, DAY_MINUTES);
  const height = Math.max(end - event.start, LEAST_HEIGHT);
  return { event, height, top: Math.min(event.start, DAY_MINUTES - height) };
}

const bottomOf = (box: Box | undefined) => (box ? box.top + box.height : 0);

/** Columns of events that overlap, directly or by others between them, in a day of `count` columns. */
function spread(columns: Box[][], count: number): PlacedEvent[] {
  const width = 1 / count;
  return columns.flatMap((boxes, column) =>
    boxes.map((box) => {
      const isBeside = (other: Box) => other.top < bottomOf(box) && bottomOf(other) > box.top;
      const next = columns.findIndex((others, at) => at > column && others.some(isBeside));
      const end = next < 0 ? columns.length : next;
      return { ...box, left: column * width, width: (end - column) * width };
    }),
  );
}
