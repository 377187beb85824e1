import type { FlashListProps } from '@shopify/flash-list';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyedList, PullToRefresh } from '@/components/ui/list';
import type { RowPlace } from '@/components/ui/list/GroupedRow';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import type { ListLoad } from '@/hooks/shell/useListLoad';
import type { MessageKey } from '@/i18n';
import { ListLoading } from './ListLoading';
import { LoadFailed } from './LoadFailed';
import { useLocalization } from './LocalizationProvider';

interface Props<Item>
  extends Pick<
    FlashListProps<Item>,
    | 'getItemType'
    | 'ListHeaderComponent'
    | 'ListFooterComponent'
    | 'onEndReached'
    | 'onEndReachedThreshold'
    | 'maintainVisibleContentPosition'
    | 'contentContainerStyle'
  > {
  items: readonly Item[];
  /** From `useRecordList`, or whatever else brings them. */
  load: Pick<ListLoad, 'state' | 'failure' | 'refreshing'> & Record<'fetch' | 'refresh', () => void>;
  /** Said when nothing could be loaded and the device holds nothing; left out, the usual words. */
  failedText?: MessageKey;
  loadingText?: string;
  /** Of the button that tries again; left out, the usual word. */
  retryText?: MessageKey;
  /** Left out, the one of the app's screens. */
  backgroundColor?: string;
  /** In place of the rows when there are none. */
  empty: ReactElement;
  renderItem: (item: Item, place: RowPlace) => ReactElement;
  /** By which a row is known again; for records it is `keyOfRecord`. */
  keyOf: (item: Item) => string;
  /** About, in points; left out, that of a `RecordRow`. */
  rowHeight?: number;
  /** Stands above the list, also while that loads. */
  children?: ReactNode;
}

/** The screen of a list that the device holds and the service brings up to date. */
export function RecordListScreen<Item>({
  items,
  load,
  failedText = 'errors.api.fetch_failed',
  loadingText,
  retryText,
  backgroundColor,
  empty,
  renderItem,
  keyOf,
  rowHeight = 72,
  children,
  contentContainerStyle,
  ...own
}: Props<Item>) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const scrollEnd = useScrollEnd();
  // A row is drawn anew with its record and with this function, which hangs on no more of the list than its two ends.
  const [first, last] = [items[0], items.at(-1)].map((item) => item && keyOf(item));
  const renderRow = ({ item }: { item: Item }) =>
    renderItem(item, { isFirst: keyOf(item) === first, isLast: keyOf(item) === last });
  return (
    <View style={[styles.page, { backgroundColor: backgroundColor ?? colors.background }]}>
      {children}
      {load.state === 'loading' ? (
        <ListLoading text={loadingText} />
      ) : load.state === 'failed' ? (
        <LoadFailed
          title={t(failedText)}
          failure={load.failure}
          retryText={retryText}
          onRetry={load.fetch}
          backgroundColor={backgroundColor}
        />
      ) : (
        <KeyedList
          {...own}
          records={items}
          keyOf={keyOf}
          rowHeight={rowHeight}
          refreshControl={<PullToRefresh refreshing={load.refreshing} onRefresh={load.refresh} />}
          contentContainerStyle={[styles.content, { paddingBottom: scrollEnd }, contentContainerStyle]}
          ListEmptyComponent={empty}
          renderItem={renderRow}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
});
