export { useKeyedList } from './keyedList';
export { noClickOfDrag } from './noClickOfDrag';
export { PullToRefresh } from './PullToRefresh';
export { type SwipeAction, SwipeableRow } from './SwipeableRow';
