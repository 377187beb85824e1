export { KeyedList } from './KeyedList';
export { useKeyedList } from './keyedList';
export { noClickOfDrag } from './noClickOfDrag';
export { PullToRefresh } from './PullToRefresh';
export { type SwipeAction, SwipeableRow } from './SwipeableRow';
export { type DragScroll, useDragScroll } from './useDragScroll';
export { type RowSlots, useRowSlots, useSlottedRow } from './useRowSlots';
export { useScreenfulFirst } from './useScreenfulFirst';
