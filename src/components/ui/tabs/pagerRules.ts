const TURN_SHARE = 0.25;
/** Points a second. */
const FLICK_VELOCITY = 500;

/** Where the pages stand while a finger drags them; beyond the first and the last one they come along slowly. */
export function draggedTo(start: number, travel: number, width: number, last: number): number {
  'worklet';
  const raw = start - travel / width;
  if (raw < 0) return raw / 4;
  return raw > last ? last + (raw - last) / 4 : raw;
}

/** The page to which a finger that lets go sends them. */
export function pageAfterDrag(
  base: number,
  travel: number,
  velocity: number,
  width: number,
  last: number,
): number {
  'worklet';
  const moved = width > 0 ? -travel / width : 0;
  let target = base;
  if (moved > TURN_SHARE || velocity < -FLICK_VELOCITY) target = base + 1;
  else if (moved < -TURN_SHARE || velocity > FLICK_VELOCITY) target = base - 1;
  return Math.min(last, Math.max(0, target));
}

/** The height between two pages; nothing before all are measured. */
export function heightAt(offset: number, heights: number[]): number | undefined {
  'worklet';
  if (heights.includes(0)) return undefined;
  const place = Math.min(heights.length - 1, Math.max(0, offset));
  const lower = Math.floor(place);
  const from = heights[lower] ?? 0;
  const to = heights[Math.min(lower + 1, heights.length - 1)] ?? from;
  return from + (to - from) * (place - lower);
}
