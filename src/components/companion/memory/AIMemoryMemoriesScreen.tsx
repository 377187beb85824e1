import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordListScreen } from '@/components/shell/RecordListScreen';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { UserMemory } from '@/domain/companion/knowledge';
import { useMemories } from '@/hooks/companion/useMemories';
import { MemoryDetail } from './MemoryDetail';
import { MemoryRow } from './MemoryRow';
import { MemoryTabs } from './MemoryTabs';
import type { MemoryTab } from './memoryTabs';

/** What the assistant remembers about the user, by kinds. */
export function AIMemoryMemoriesScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { memories, stats, ...load } = useMemories();
  const [tab, setTab] = useState<MemoryTab>('ALL');
  const [open, setOpen] = useState<UserMemory | null>(null);
  const shown = memories?.filter(({ category }) => tab === 'ALL' || category === tab) ?? [];
  const quiet = { color: colors.textSecondary };
  return (
    <View style={{ flex: 1, backgroundColor: colors.background }}>
      <MemoryTabs chosen={tab} stats={stats} onChoose={setTab} />
      <RecordListScreen
        // Another kind begins at its top.
        key={tab}
        items={shown}
        keyOf={keyOf}
        load={load}
        loadingText={t('ai_memory.loading')}
        failedText="ai_memory.error"
        contentContainerStyle={styles.list}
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
        empty={
          <ScreenMessage
            doodle="bulb"
            title={t('ai_memory.empty_title')}
            text={t('ai_memory.empty_description')}
          />
        }
        renderItem={(memory) => <MemoryRow memory={memory} onOpen={setOpen} />}
      />
      {open ? <MemoryDetail memory={open} onClose={() => setOpen(null)} /> : null}
    </View>
  );
}

const keyOf = ({ id }: UserMemory) => String(id);

const styles = StyleSheet.create({
  list: { paddingTop: 0 },
  small: { fontSize: TEXT_SIZE.small, lineHeight: 19, marginTop: SPACE.s },
  total: { marginTop: SPACE.l, fontSize: TEXT_SIZE.small, fontWeight: '600' },
});
