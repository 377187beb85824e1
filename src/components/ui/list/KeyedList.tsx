import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { memo, type ReactElement, type Ref } from 'react';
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
  return <CurrentList {...own} {...list} {...sized} isBehind={list.data !== records} />;
}

interface CurrentProps<T> extends FlashListProps<T> {
  /** Its new records come in a render of their own, which follows at once. */
  isBehind: boolean;
  ref?: Ref<FlashListRef<T>>;
}

type List = <T>(props: CurrentProps<T>) => ReactElement;

/** Draws nothing while it is behind: new records would else draw the list twice, first with the old ones. */
const CurrentList = memo(FlashList as List, (_, { isBehind }) => isBehind) as List;
