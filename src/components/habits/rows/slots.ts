/** The place of each habit among the rows, 0 at the top, by its id. */
export type Slots = Readonly<Record<number, number>>;

export function idsInOrder(slots: Slots): number[] {
  'worklet';
  return Object.keys(slots)
    .map(Number)
    .sort((a, b) => (slots[a] ?? 0) - (slots[b] ?? 0));
}

/** Where the rows stand: in the given order, or, while the user moves them, as they were left; new ones come last. */
export function slotsFor(ids: readonly number[], left?: Slots): Slots {
  const known = left ? idsInOrder(left).filter((id) => ids.includes(id)) : [];
  const order = [...known, ...ids.filter((id) => !known.includes(id))];
  return Object.fromEntries(order.map((id, slot) => [id, slot]));
}

export function clamp(value: number, min: number, max: number): number {
  'worklet';
  return Math.max(min, Math.min(max, value));
}

/** The slot nearest to a row that was dragged so far from its own. */
export function slotUnder(start: number, dragged: number, pitch: number, count: number): number {
  'worklet';
  return clamp(Math.floor(start + dragged / pitch + 0.5), 0, count - 1);
}

/** Takes a row out of its slot and puts it into another; those between make room. */
export function objectMove(slots: Slots, from: number, to: number): Slots {
  'worklet';
  const moved: Record<number, number> = {};
  for (const [id, slot] of Object.entries(slots)) {
    const stepsUp = from < slot && slot <= to;
    const stepsDown = to <= slot && slot < from;
    moved[Number(id)] = slot === from ? to : slot - Number(stepsUp) + Number(stepsDown);
  }
  return moved;
}
