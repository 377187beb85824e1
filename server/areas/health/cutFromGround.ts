interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** How much a pixel may differ from the one beside it, and from the usual colour of the edge: light falls off slowly. */
const STEP = 14;
const DRIFT = 70;
/** Of the picture: less is dust, more is no pill on a ground. */
const LEAST = 0.004;
const MOST = 0.75;

const GROUND = 1;

/**
 * Clears the ground of a picture from its edge inwards, and all but the largest thing that lies on it. The pixels are
 * RGBA and changed in place. Answers the box of what is left, or null when that can't be a pill.
 */
export function cutFromGround(pixels: Uint8Array, width: number, height: number): Box | null {
  const count = width * height;
  /** What each pixel belongs to: 0 is not known yet, things are numbered from 2 on. */
  const marks = new Int32Array(count);
  const edge = edgeOf(width, height);
  const usual = [0, 1, 2].map((channel) => median(edge.map((at) => pixels[at * 4 + channel] ?? 0)));
  const isNear = (at: number, color: (channel: number) => number, most: number) =>
    [0, 1, 2].every((channel) => Math.abs((pixels[at * 4 + channel] ?? 0) - color(channel)) <= most);
  const isGround = (at: number) => isNear(at, (channel) => usual[channel] ?? 0, DRIFT);

  /** Marks all that can be reached from the starts, and answers how much that is. */
  function spread(starts: number[], mark: number, leadsTo: (at: number, from: number) => boolean): number {
    const waiting = starts.filter((at) => marks[at] === 0);
    for (const at of waiting) marks[at] = mark;
    let area = 0;
    for (let from = waiting.pop(); from !== undefined; from = waiting.pop()) {
      area++;
      const x = from % width;
      const beside = [x > 0 ? from - 1 : -1, x < width - 1 ? from + 1 : -1, from - width, from + width];
      for (const at of beside) {
        if (at < 0 || at >= count || marks[at] !== 0 || !leadsTo(at, from)) continue;
        marks[at] = mark;
        waiting.push(at);
      }
    }
    return area;
  }

  spread(edge.filter(isGround), GROUND, (at, from) => {
    const isStep = isNear(at, (channel) => pixels[from * 4 + channel] ?? 0, STEP);
    return isStep && isGround(at);
  });
  let largest = { area: 0, mark: 0 };
  for (let at = 0, mark = GROUND + 1; at < count; at++) {
    if (marks[at] !== 0) continue;
    const area = spread([at], mark, () => true);
    if (area > largest.area) largest = { area, mark };
    mark++;
  }
  if (largest.area < LEAST * count || largest.area > MOST * count) return null;

  const box = { left: width, top: height, right: 0, bottom: 0 };
  for (let at = 0; at < count; at++) {
    if (marks[at] !== largest.mark) {
      pixels[at * 4 + 3] = 0;
      continue;
    }
    const [x, y] = [at % width, Math.floor(at / width)];
    box.left = Math.min(box.left, x);
    box.right = Math.max(box.right, x);
    box.top = Math.min(box.top, y);
    box.bottom = Math.max(box.bottom, y);
  }
  const { left, top, right, bottom } = box;
  return { left, top, width: right - left + 1, height: bottom - top + 1 };
}

/** The places of all pixels at the edge. */
function edgeOf(width: number, height: number): number[] {
  const places = Array.from({ length: width * height }, (_, at) => at);
  return places.filter((at) => {
    const [x, y] = [at % width, Math.floor(at / width)];
    return x === 0 || y === 0 || x === width - 1 || y === height - 1;
  });
}

const median = (values: number[]): number => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
