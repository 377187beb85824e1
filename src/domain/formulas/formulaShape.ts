/** An element as the typesetter makes it. */
export interface SvgNode {
  kind: string;
  attributes?: Record<string, string | number>;
  children?: SvgNode[];
  value?: string;
}

/** A drawing in thousandths of the text's size; upwards is negative, and 0 is the line that letters stand on. */
export interface FormulaShape {
  /** All its lines and letters, as one outline to fill. */
  outline: string;
  /** Signs that the formula's own font lacks. */
  words: { text: string; x: number; y: number; size: number }[];
  width: number;
  top: number;
  bottom: number;
}

/** One outline is drawn many times faster than a tree of letters. */
export function formulaShape(svg: SvgNode): FormulaShape {
  const [, top = 0, width = 0, height = 0] = numbers(svg.attributes?.viewBox);
  const shape: FormulaShape = { outline: '', words: [], width, top, bottom: top + height };
  for (const child of svg.children ?? []) draw(shape, child, { x: 0, y: 0, scaleX: 1, scaleY: 1 });
  return shape;
}

/** Where a point of an element comes to lie. */
interface Place {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  /** Left, right, upper and lower end of what shows. */
  window?: [number, number, number, number];
}

function draw(shape: FormulaShape, node: SvgNode, around: Place): void {
  const { kind, attributes = {}, children = [] } = node;
  const place = transformed(around, String(attributes.transform ?? ''));
  const size = (name: string) => Number(attributes[name] ?? 0);
  if (kind === 'path') shape.outline += outline(String(attributes.d ?? ''), place);
  else if (kind === 'text') {
    const text = children.map(({ value }) => value).join('');
    const em = Number.parseFloat(String(attributes['font-size'])) * Math.abs(place.scaleX);
    shape.words.push({ text, x: place.x, y: place.y, size: em });
  } else if (kind === 'rect') {
    const [x, y, width, height] = [size('x'), size('y'), size('width'), size('height')];
    const line = size('stroke-width');
    shape.outline += line ? frame(x, y, width, height, line, place) : bar(x, y, x + width, y + height, place);
  } else if (kind === 'line') {
    const half = TABLE_LINE / 2;
    shape.outline += bar(size('x1') - half, size('y1') - half, size('x2') + half, size('y2') + half, place);
  } else for (const child of children) draw(shape, child, kind === 'svg' ? within(place, attributes) : place);
}

const TABLE_LINE = 60;

const numbers = (text: string | number | undefined) =>
  (String(text ?? '').match(/-?[\d.]+/g) ?? []).map(Number);

function transformed(place: Place, transform: string): Place {
  let { x, y, scaleX, scaleY } = place;
  for (const [, name, values] of transform.matchAll(/(translate|scale)\(([^)]*)\)/g)) {
    const [first = 0, second] = numbers(values);
    if (name === 'translate') {
      x += first * scaleX;
      y += (second ?? 0) * scaleY;
    } else {
      scaleX *= first;
      scaleY *= second ?? first;
    }
  }
  return { ...place, x, y, scaleX, scaleY };
}

/** A stretched piece is longer than it shows, and is cut at both ends. */
function within(place: Place, { x = 0, y = 0, viewBox }: NonNullable<SvgNode['attributes']>): Place {
  const [left = 0, top = 0, width = 0, height = 0] = numbers(viewBox);
  const inner = transformed(place, `translate(${Number(x) - left},${Number(y) - top})`);
  const [startX, startY] = point(inner, left, top);
  const [endX, endY] = point(inner, left + width, top + height);
  const window: Place['window'] = [
    Math.min(startX, endX),
    Math.max(startX, endX),
    Math.min(startY, endY),
    Math.max(startY, endY),
  ];
  return { ...inner, window };
}

function point({ x, y, scaleX, scaleY, window }: Place, ownX: number, ownY: number): [number, number] {
  const [pointX, pointY] = [x + ownX * scaleX, y + ownY * scaleY];
  if (!window) return [pointX, pointY];
  // Such a piece is a plain bar: moving its corners to the edge is as good as cutting it there.
  const [left, right, top, bottom] = window;
  return [Math.min(right, Math.max(left, pointX)), Math.min(bottom, Math.max(top, pointY))];
}

/** The font's outlines hold nothing but absolute points. */
function outline(path: string, place: Place): string {
  return path.replace(
    /(-?[\d.]+)[ ,]*(-?[\d.]+)/g,
    (_pair, x, y) => `${written(place, Number(x), Number(y))} `,
  );
}

function written(place: Place, x: number, y: number): string {
  return point(place, x, y)
    .map((value) => Math.round(value))
    .join(' ');
}

const bar = (left: number, top: number, right: number, bottom: number, place: Place) =>
  outline(`M${left} ${top}L${right} ${top}L${right} ${bottom}L${left} ${bottom}Z`, place);

function frame(x: number, y: number, width: number, height: number, line: number, place: Place): string {
  const half = line / 2;
  const [left, top, right, bottom] = [x - half, y - half, x + width + half, y + height + half];
  return [
    bar(left, top, right, top + line, place),
    bar(left, bottom - line, right, bottom, place),
    bar(left, top, left + line, bottom, place),
    bar(right - line, top, right, bottom, place),
  ].join('');
}
