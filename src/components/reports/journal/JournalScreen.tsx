import { FlashList } from '@shopify/flash-list';
import { router } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { LoadFailed } from '@/components/shell/LoadFailed';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Spinner } from '@/components/shell/Spinner';
import { useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { getEntryDateKey, getEntryKey, type JournalEntry } from '@/domain/reports/journal';
import { useJournal } from '@/hooks/reports/useJournal';
import { JournalCard } from './JournalCard';

/** All reports of the assistant, the newest first. */
export function JournalScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const scrollEnd = useScrollEnd();
  const { entries, state, load, isLoadingMore, loadMore } = useJournal();
  const list = useKeyedList(entries, getEntryKey);
  if (entries.length === 0) {
    if (state === 'loading') return <ListLoading text={t('journal.loading')} />;
    if (state === 'ready')
      return (
        <ScreenMessage doodle="newspaper" title={t('journal.empty_title')} text={t('journal.empty_desc')} />
      );
    return <LoadFailed title={t('journal.error_load_failed')} onRetry={load} />;
  }
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <FlashList
        {...list}
        renderItem={({ item }) => <JournalCard entry={item} onPress={open} />}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={{
          paddingHorizontal: SCREEN_EDGE,
          paddingTop: SPACE.s,
          paddingBottom: scrollEnd,
        }}
        onEndReached={() => void loadMore()}
        onEndReachedThreshold={0.5}
        ListFooterComponent={
          <View style={styles.foot}>
            {isLoadingMore ? <Spinner color={colors.textSecondary} /> : null}
            <Text style={[styles.end, { color: colors.textSecondary }]}>{t('journal.footer')}</Text>
          </View>
        }
      />
    </View>
  );
}

function open(entry: JournalEntry): void {
  const day = getEntryDateKey(entry);
  if (entry.type === 'daily') router.push({ pathname: '/daily-report', params: { date: day } });
  else router.push({ pathname: '/weekly-report', params: { weekStart: day } });
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  page: { flex: 1 },
  gap: { height: 18 },
  foot: { alignItems: 'center', gap: SPACE.l, paddingTop: SPACE.xl },
  end: { fontSize: 13, fontWeight: '700', letterSpacing: 1, textAlign: 'center', textTransform: 'uppercase' },
});
