import { useImperativeHandle, useRef } from 'react';
import {
  FlatList,
  Keyboard,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native';
import { SPACE } from '@/components/ui/theme';
import type { ChatListRow } from '@/services/chat/screenTypes';
import { ChatRow } from './ChatRow';
import type { ChatRowsProps } from './types';

/** The rows of a chat in the system's own list, turned upside down so that it grows from its foot. */
export function FlatRows({
  ref,
  rows,
  historyEnd,
  bottomInset,
  onLoadMore,
  onScroll,
  onDistance,
}: ChatRowsProps) {
  const list = useRef<FlatList<ChatListRow>>(null);
  const offset = useRef(0);

  useImperativeHandle(ref, () => ({
    scrollToNewest: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
    scrollToRow: (item) => list.current?.scrollToItem({ item, animated: true, viewPosition: READING_PLACE }),
    scrollBy: (points) => {
      offset.current = Math.max(0, offset.current - points);
      list.current?.scrollToOffset({ offset: offset.current, animated: true });
    },
    // It never follows: what it shows keeps its distance from the foot.
    stopFollowing() {},
  }));

  const noteOffset = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    onDistance(offset.current);
  };
  return (
    <FlatList
      ref={list}
      inverted
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item }) => <ChatRow row={item} />}
      ListFooterComponent={historyEnd}
      contentContainerStyle={[styles.content, { paddingTop: SPACE.m + bottomInset }]}
      onEndReached={onLoadMore}
      onEndReachedThreshold={0.5}
      onScroll={noteOffset}
      scrollEventThrottle={16}
      onScrollBeginDrag={() => {
        // A browser would by its own rule do so at every scroll, also when a reply comes while somebody writes.
        Keyboard.dismiss();
        onScroll?.();
      }}
      onMomentumScrollBegin={onScroll}
      onScrollToIndexFailed={() => {}}
      initialNumToRender={10}
      maxToRenderPerBatch={8}
      updateCellsBatchingPeriod={16}
      windowSize={7}
      removeClippedSubviews
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    />
  );
}

/** Of a row that somebody looks for, as a share of the height from the foot. */
const READING_PLACE = 0.6;

const keyOf = ({ key }: ChatListRow) => key;

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: SPACE.m } });
