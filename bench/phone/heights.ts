import type { View } from '../../tests/phone/renderer';

const LINE = 1.3;
/** Of a picture that is as wide as its card. */
const WIDTH = 380;
const TEXT_SIZE = 14;

/** A view stays the same object as long as nothing in it changes. */
const known = new WeakMap<View, number>();

/** About how high a view is: the played phone lays nothing out, but a list draws as many rows as fit under its header. */
export function heightOf(view: View): number {
  const height = known.get(view) ?? measure(view);
  known.set(view, height);
  return height;
}

function measure({ kind, props, children }: View): number {
  if (props.position === 'absolute' || props.display === 'none') return 0;
  if (typeof props.height === 'number') return props.height;
  if (props.aspectRatio && props.width === '100%') return WIDTH / props.aspectRatio;
  const inner = children.map(heightOf);
  const isRow = props.flexDirection === 'row';
  const gaps = (props.gap ?? 0) * Math.max(0, inner.length - 1);
  const content = isRow ? Math.max(0, ...inner) : inner.reduce((sum, one) => sum + one, gaps);
  const text = kind === 'RCTText' ? (props.fontSize ?? TEXT_SIZE) * LINE : 0;
  const around = props.padding ?? 0;
  const padding =
    (props.paddingTop ?? props.paddingVertical ?? around) +
    (props.paddingBottom ?? props.paddingVertical ?? around);
  return Math.max(props.minHeight ?? 0, Math.max(content, text) + padding);
}

/** How far below the upper edge of one view another inside it begins; null if it isn't there. */
export function topWithin(outer: View, tag: number): number | null {
  let top = outer.props.paddingTop ?? 0;
  for (const child of outer.children) {
    if (child.tag === tag) return top;
    const inside = topWithin(child, tag);
    if (inside !== null) return top + inside;
    top += heightOf(child) + (outer.props.gap ?? 0);
  }
  return null;
}
