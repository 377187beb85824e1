import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { useKeyedList } from './keyedList';

interface Props<T> extends Omit<FlashListProps<T>, 'data' | 'keyExtractor'> {
  records: readonly T[];
  /** By which a row is known again. */
  keyOf: (item: T) => string;
  /** About how high a row is, in points: a screenful of them then comes in one go. */
  rowHeight?: number;
}

/** A virtualised list. What waits for its records mounts it with them, and so never draws it without any first. */
export function KeyedList<T>({ records, keyOf, rowHeight, ...own }: Props<T>) {
  const list = useKeyedList(records, keyOf);
  const sized = rowHeight && { overrideProps: { ...list.overrideProps, estimatedRowHeight: rowHeight } };
  return <FlashList {...own} {...list} {...sized} />;
}
