import { DAY_MINUTES } from './taskPlacement';
import type { TimelineEvent } from './timelineEvents';

/** An event's place in its day: minutes from the top, and shares of the day's width. */
export interface PlacedEvent {
  event: TimelineEvent;
  top: number;
  height: number;
  left: number;
  width: number;
}

/** A shorter event is drawn this high, so that its title can be read and its block be hit. */
const LEAST_HEIGHT = 20;

/** Lays events that overlap side by side; each becomes as wide as its neighbours leave it room for. */
export function placeSideBySide(events: readonly TimelineEvent[]): PlacedEvent[] {
  const boxes = events.map(boxOf).sort((a, b) => a.top - b.top || b.height - a.height);
  const placed: PlacedEvent[] = [];
  let group: Box[][] = [];
  let groupEnd = 0;
  for (const box of boxes) {
    if (box.top >= groupEnd) {
      placed.push(...spread(group));
      group = [];
    }
    const column = group.find((others) => bottomOf(others.at(-1)) <= box.top);
    if (column) column.push(box);
    else group.push([box]);
    groupEnd = Math.max(groupEnd, bottomOf(box));
  }
  placed.push(...spread(group));
  return placed;
}

type Box = Pick<PlacedEvent, 'event' | 'top' | 'height'>;

function boxOf(event: TimelineEvent): Box {
  const end = Math.min(event.end, DAY_MINUTES);
  const height = Math.max(end - event.start, LEAST_HEIGHT);
  return { event, height, top: Math.min(event.start, DAY_MINUTES - height) };
}

const bottomOf = (box: Box | undefined) => (box ? box.top + box.height : 0);

/** The columns of events that overlap, directly or by others between them. */
function spread(columns: Box[][]): PlacedEvent[] {
  const width = 1 / columns.length;
  return columns.flatMap((boxes, column) =>
    boxes.map((box) => {
      const isBeside = (other: Box) => other.top < bottomOf(box) && bottomOf(other) > box.top;
      const next = columns.findIndex((others, at) => at > column && others.some(isBeside));
      const end = next < 0 ? columns.length : next;
      return { ...box, left: column * width, width: (end - column) * width };
    }),
  );
}
