import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { Keyboard, View } from 'react-native';
import { useKeyedList } from '@/components/ui/list';
import { getChatBackground, SPACE, useThemeContext } from '@/components/ui/theme';
import { clock } from '@/platform/clock';
import type { ChatListRow } from '@/services/chat/screenTypes';
import { ChatRow } from './ChatRow';
import type { ChatRowsProps } from './types';
import { useDrawDistance } from './useDrawDistance';
import { useFollowing } from './useFollowing';
import { useOlderPages } from './useOlderPages';

/** The room that the composer covers. As a row it counts as content, which the list keeps at its foot. */
interface Foot {
  key: '__foot__';
  type: 'foot';
  height: number;
}

type ShownRow = ChatListRow | Foot;

/** The rows of a chat in views that are used again and again, so that a long history scrolls like a short one. */
export function FlashRows({
  ref,
  rows,
  historyEnd,
  bottomInset,
  onDistance,
  onScroll,
  ...pages
}: ChatRowsProps) {
  const { colors, currentTheme } = useThemeContext();
  const list = useRef<FlashListRef<ShownRow>>(null);
  const drawing = useDrawDistance();
  const hasReachedEnd = useRef(false);
  const following = useFollowing();
  const notePlace = useOlderPages(pages);
  const foot: Foot = { key: '__foot__', type: 'foot', height: bottomInset + SPACE.s };
  const oldestFirst: ShownRow[] = [...[...rows].reverse(), foot];
  const keyed = useKeyedList(oldestFirst, keyOf, (mounted) => {
    list.current = mounted;
  });

  const look = () => {
    const place = list.current && placeOf(list.current);
    if (!place) return;
    // It starts at its top for a moment, where it would ask for older messages.
    if (place.distance < place.height / 2) hasReachedEnd.current = true;
    if (!hasReachedEnd.current) return;
    following.noteScroll(place);
    onDistance(place.distance);
    notePlace(place.offset, place.height);
  };
  const lookAgain = useEffectEvent(look);
  const { isLoadingMore, messageCount } = pages;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that came may not fill the screen.
  useEffect(() => {
    const timer = clock.setTimeout(() => lookAgain(), SETTLED_AFTER_MS);
    return () => clock.clearTimeout(timer);
  }, [isLoadingMore, messageCount]);

  useImperativeHandle(ref, () => ({
    scrollToNewest: () => {
      following.follow(true);
      void list.current?.scrollToEnd({ animated: true });
    },
    scrollToRow: (row) =>
      void list.current?.scrollToIndex({
        index: oldestFirst.indexOf(row),
        animated: true,
        viewPosition: READING_PLACE,
      }),
    scrollBy: (points) => {
      const offset = list.current?.getAbsoluteLastScrollOffset() ?? 0;
      list.current?.scrollToOffset({ offset: Math.max(0, offset + points), animated: true });
    },
    stopFollowing: () => following.follow(false),
  }));

  return (
    <FlashList
      {...keyed}
      overrideProps={{ ...keyed.overrideProps, estimatedRowHeight: ROW_HEIGHT }}
      renderItem={drawRow}
      getItemType={typeOf}
      // Without a ground of its own a browser paints what scrolls in many pieces.
      contentContainerStyle={{
        backgroundColor: getChatBackground(currentTheme === 'dark', colors.background),
      }}
      {...drawing}
      maintainVisibleContentPosition={FROM_THE_FOOT}
      ListHeaderComponent={historyEnd}
      onCommitLayoutEffect={() => {
        keyed.onCommitLayoutEffect?.();
        if (following.noteRows(rows[0]?.key ?? ''))
          list.current?.getNativeScrollRef()?.scrollToEnd({ animated: false });
      }}
      onScroll={look}
      onScrollBeginDrag={() => {
        // A browser would by its own rule do so at every scroll, also when a reply comes while somebody writes.
        Keyboard.dismiss();
        onScroll?.();
      }}
      onMomentumScrollBegin={onScroll}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    />
  );
}

/** Of a short message: the first screenful comes in one go then, and not in three. */
const ROW_HEIGHT = 64;
/** By then new rows stand in their places. */
const SETTLED_AFTER_MS = 200;
/** Of a row that somebody looks for, as a share of the height. */
const READING_PLACE = 0.4;

const drawRow = ({ item }: { item: ShownRow }) =>
  item.type === 'foot' ? <View style={{ height: item.height }} /> : <ChatRow row={item} />;

const keyOf = ({ key }: ShownRow) => key;
const typeOf = (row: ShownRow) => (row.type === 'message' ? row.recycleType : row.type);

function placeOf(list: FlashListRef<ShownRow>) {
  const { height } = list.getWindowSize();
  const offset = list.getAbsoluteLastScrollOffset();
  const end = list.getFirstItemOffset() + list.getChildContainerDimensions().height;
  return { offset, height, distance: end - offset - height };
}

const FROM_THE_FOOT = { startRenderingFromBottom: true };
