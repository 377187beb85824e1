/** The place of each record in the list, 0 at its top, by its id. */
export type Slots = Readonly<Record<string, number>>;

/** How far one slot is from the next, to the side and down. */
export interface Pitch {
  x: number;
  y: number;
}

export function idsInOrder(slots: Slots): string[] {
  'worklet';
  return Object.keys(slots).sort((a, b) => (slots[a] ?? 0) - (slots[b] ?? 0));
}

/** Where records stand: in the given order, or, while the user moves them, as they were left; new ones come last. */
export function slotsFor(ids: readonly string[], left?: Slots): Slots {
  const known = left ? idsInOrder(left).filter((id) => ids.includes(id)) : [];
  const order = [...known, ...ids.filter((id) => !known.includes(id))];
  return Object.fromEntries(order.map((id, slot) => [id, slot]));
}

function nearest(start: number, dragged: number, pitch: number, count: number): number {
  'worklet';
  const moved = pitch > 0 ? Math.floor(dragged / pitch + 0.5) : 0;
  return Math.max(0, Math.min(count - 1, start + moved));
}

/** The slot nearest to a record that was dragged so far from its own, in a list of so many columns. */
export function slotUnder(
  start: number,
  dragged: Pitch,
  pitch: Pitch,
  count: number,
  columns: number,
): number {
  'worklet';
  const column = nearest(start % columns, dragged.x, pitch.x, columns);
  const row = nearest(Math.floor(start / columns), dragged.y, pitch.y, Math.ceil(count / columns));
  return Math.min(row * columns + column, count - 1);
}

/** Takes a record out of its slot and puts it into another; those between make room. */
export function objectMove(slots: Slots, from: number, to: number): Slots {
  'worklet';
  const moved: Record<string, number> = {};
  for (const [id, slot] of Object.entries(slots)) {
    const stepsUp = from < slot && slot <= to;
    const stepsDown = to <= slot && slot < from;
    moved[id] = slot === from ? to : slot - Number(stepsUp) + Number(stepsDown);
  }
  return moved;
}
