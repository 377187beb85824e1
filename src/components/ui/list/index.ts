export { useKeyedList } from './keyedList';
export { PullToRefresh } from './PullToRefresh';
export { type SwipeAction, SwipeableRow } from './SwipeableRow';
