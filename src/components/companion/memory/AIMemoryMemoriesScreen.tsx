import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { PullToRefresh, useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { UserMemory } from '@/domain/companion/knowledge';
import { useMemories } from '@/hooks/companion/useMemories';
import { failureText } from '@/services/failureText';
import { MemoryDetail } from './MemoryDetail';
import { MemoryRow } from './MemoryRow';
import { MemoryTabs } from './MemoryTabs';
import type { MemoryTab } from './memoryTabs';

/** What the assistant remembers about the user, by kinds. */
export function AIMemoryMemoriesScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const scrollEnd = useScrollEnd();
  const { memories, stats, state, failure, refreshing, fetch, refresh } = useMemories();
  const [tab, setTab] = useState<MemoryTab>('ALL');
  const [open, setOpen] = useState<UserMemory | null>(null);
  const shown = memories?.filter(({ category }) => tab === 'ALL' || category === tab) ?? [];
  const list = useKeyedList(shown, keyOf);
  const quiet = { color: colors.textSecondary };
  return (
    <View style={{ flex: 1, backgroundColor: colors.background }}>
      <MemoryTabs chosen={tab} stats={stats} onChoose={setTab} />
      {state === 'loading' ? <ListLoading text={t('ai_memory.loading')} /> : null}
      {state === 'failed' ? (
        <ScreenMessage
          doodle="alert"
          title={t('ai_memory.error')}
          text={failureText(failure) || t('common.check_network')}
          action={t('common.retry')}
          onAction={() => void fetch()}
        />
      ) : null}
      {state === 'ready' ? (
        <FlashList
          // Another kind begins at its top.
          key={tab}
          {...list}
          refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
          contentContainerStyle={{ paddingHorizontal: SCREEN_EDGE, paddingBottom: scrollEnd }}
          ListHeaderComponent={
            shown.length > 0 ? (
              <>
                <Text style={[styles.small, quiet]}>{t('ai_memory.description')}</Text>
                <Text role="heading" style={[styles.total, quiet]}>
                  {t('ai_memory.total_memories', { count: shown.length })}
                </Text>
              </>
            ) : null
          }
          ListEmptyComponent={
            <ScreenMessage
              doodle="bulb"
              title={t('ai_memory.empty_title')}
              text={t('ai_memory.empty_description')}
            />
          }
          renderItem={({ item }) => <MemoryRow memory={item} onOpen={setOpen} />}
        />
      ) : null}
      {open ? <MemoryDetail memory={open} onClose={() => setOpen(null)} /> : null}
    </View>
  );
}

const keyOf = ({ id }: UserMemory) => String(id);

const styles = StyleSheet.create({
  small: { fontSize: TEXT_SIZE.small, lineHeight: 19, marginTop: SPACE.s },
  total: { marginTop: SPACE.l, fontSize: TEXT_SIZE.small, fontWeight: '600' },
});
