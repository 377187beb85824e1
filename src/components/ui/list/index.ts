export { useKeyedList } from './keyedList';
