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

/** Stands for the events that found no room. */
export interface PlacedRest extends Place {
  count: number;
}

/** A shorter event is drawn this high, so that its title can be read and its block be hit. */
const LEAST_HEIGHT = 20;

/**
 * Lays events that overlap side by side; each becomes as wide as its neighbours leave it room for. Where more than `most`
 * happen at a time, the longest of them are seen, and the others counted beside them.
 */
export function placeSideBySide(
  events: readonly TimelineEvent[],
  most = Number.POSITIVE_INFINITY,
): { placed: PlacedEvent[]; rests: PlacedRest[] } {
  const { seen, hidden } = chooseSeen(events.map(boxOf), most);
  // A count stands to the right of what begins with it.
  const boxes = [...seen, ...countsOf(hidden)].sort(
    (a, b) => a.top - b.top || Number('count' in a) - Number('count' in b) || b.height - a.height,
  );
  const placed: PlacedEvent[] = [];
  const rests: PlacedRest[] = [];
  let group: Box[][] = [];
  let groupEnd = 0;
  const close = () => {
    for (const place of spread(group)) {
      if ('count' in place) rests.push(place);
      else placed.push(place);
    }
  };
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

type Span = Pick<Place, 'top' | 'height'>;
type EventBox = Span & Pick<PlacedEvent, 'event'>;
type CountBox = Span & Pick<PlacedRest, 'count'>;
type Box = EventBox | CountBox;

function boxOf(event: TimelineEvent): EventBox {
  const end = Math.min(event.end, DAY_MINUTES);
  const height = Math.max(end - event.start, LEAST_HEIGHT);
  return { event, height, top: Math.min(event.start, DAY_MINUTES - height) };
}

/** At each time all that happen then, or one less than `most`, which leaves room for a count. */
function chooseSeen(boxes: EventBox[], most: number): { seen: EventBox[]; hidden: EventBox[] } {
  const countAt = (time: number, among: EventBox[]) => among.filter((box) => isAt(time, box)).length;
  // There are never more at a time than when one of them begins.
  const crowded = boxes.map(({ top }) => top).filter((time) => countAt(time, boxes) > most);
  const seen: EventBox[] = [];
  const hidden: EventBox[] = [];
  for (const box of boxes.sort((a, b) => b.height - a.height || a.top - b.top)) {
    const isFull = crowded.some((time) => isAt(time, box) && countAt(time, seen) >= most - 1);
    (isFull ? hidden : seen).push(box);
  }
  return { seen, hidden };
}

/** One count for all that overlap, directly or by others between them. */
function countsOf(hidden: EventBox[]): CountBox[] {
  const counts: CountBox[] = [];
  for (const box of hidden.sort((a, b) => a.top - b.top)) {
    const last = counts.at(-1);
    if (last && box.top < bottomOf(last)) {
      last.count++;
      last.height = Math.max(bottomOf(last), bottomOf(box)) - last.top;
    } else counts.push({ top: box.top, height: box.height, count: 1 });
  }
  return counts;
}

const bottomOf = (box: Span | undefined) => (box ? box.top + box.height : 0);
const isAt = (time: number, box: Span) => box.top <= time && bottomOf(box) > time;

/**
 * Gives the columns of a group their widths: a box shares the room to the right of its neighbours with those that follow
 * there, so that a crowded hour narrows only what happens then.
 */
function spread(columns: Box[][]): (PlacedEvent | PlacedRest)[] {
  /** How many boxes stand in a row from this one to the right. */
  const inRow = new Map<Box, number>();
  for (const [column, boxes] of [...columns.entries()].reverse()) {
    for (const box of boxes) {
      const following = columns
        .slice(column + 1)
        .flat()
        .filter((other) => isBeside(box, other));
      inRow.set(box, 1 + Math.max(0, ...following.map((other) => inRow.get(other) ?? 0)));
    }
  }
  const places: (PlacedEvent | PlacedRest)[] = [];
  for (const boxes of columns) {
    const before = [...places];
    for (const box of boxes) {
      const ends = before.filter((other) => isBeside(box, other)).map((other) => other.left + other.width);
      const left = Math.max(0, ...ends);
      places.push({ ...box, left, width: (1 - left) / (inRow.get(box) ?? 1) });
    }
  }
  return places;
}

const isBeside = (one: Span, other: Span) => other.top < bottomOf(one) && bottomOf(other) > one.top;
