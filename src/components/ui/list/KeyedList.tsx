import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { useKeyedList } from './keyedList';

interface Props<T> extends Omit<FlashListProps<T>, 'data' | 'keyExtractor'> {
  records: readonly T[];
  /** By which a row is known again. */
  keyOf: (item: T) => string;
}

/** A virtualised list. What waits for its records mounts it with them, and so never draws it without any first. */
export function KeyedList<T>({ records, keyOf, ...own }: Props<T>) {
  return <FlashList {...own} {...useKeyedList(records, keyOf)} />;
}
