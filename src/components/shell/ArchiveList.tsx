import { FlashList } from '@shopify/flash-list';
import { useFocusEffect } from 'expo-router';
import { type ReactElement, useCallback, useState } from 'react';
import { View } from 'react-native';
import { PullToRefresh, useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { ListLoading } from './ListLoading';
import { LoadFailed } from './LoadFailed';
import { ScreenMessage } from './ScreenMessage';

interface Item {
  id: number;
}

interface Props<T extends Item> {
  archive: ReturnType<typeof useArchive<T>>;
  emptyText: string;
  failedTitle: string;
  renderItem: (item: T) => ReactElement;
}

/** The screen of what was put away. */
export function ArchiveList<T extends Item>({ archive, emptyText, failedTitle, renderItem }: Props<T>) {
  const { colors } = useThemeContext();
  const scrollEnd = useScrollEnd();
  const list = useKeyedList(archive.items ?? (NONE as T[]), keyOf);
  return (
    <View style={{ flex: 1, backgroundColor: colors.background }}>
      {archive.items === null ? (
        <ListLoading />
      ) : (
        <FlashList
          {...list}
          refreshControl={<PullToRefresh refreshing={archive.isRefreshing} onRefresh={archive.refresh} />}
          contentContainerStyle={{
            paddingHorizontal: SCREEN_EDGE,
            paddingTop: SPACE.s,
            paddingBottom: scrollEnd,
          }}
          ListEmptyComponent={
            archive.hasFailed ? (
              <LoadFailed title={failedTitle} onRetry={archive.load} />
            ) : (
              <ScreenMessage doodle="box" text={emptyText} />
            )
          }
          renderItem={({ item }) => renderItem(item)}
        />
      )}
    </View>
  );
}

/**
 * Asks for what was put away whenever its screen comes in front: what was restored on another screen is gone then.
 * Both functions keep their identity.
 */
export function useArchive<T>(ask: () => Promise<T[]>, onFailure: (error: unknown) => void) {
  const [items, setItems] = useState<T[] | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const load = useCallback(async () => {
    try {
      setItems(await ask());
      setHasFailed(false);
    } catch (error) {
      setItems((last) => last ?? []);
      setHasFailed(true);
      onFailure(error);
    }
  }, [ask, onFailure]);
  useFocusEffect(
    useCallback(() => {
      void load();
    }, [load]),
  );
  const refresh = async () => {
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  };
  return { items, setItems, hasFailed, isRefreshing, load, refresh };
}

const NONE: never[] = [];
const keyOf = ({ id }: Item) => String(id);
