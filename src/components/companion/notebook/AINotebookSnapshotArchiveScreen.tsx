import { FlashList } from '@shopify/flash-list';
import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { PullToRefresh, useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SettingsChevron } from '@/components/ui/settings';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { cutText } from '@/domain/chat/cutText';
import type { AINotebookSnapshot } from '@/domain/companion/knowledge';
import { reportWeek } from '@/domain/reports/reportDates';
import { useSnapshots } from '@/hooks/companion/useSnapshots';
import { failureText } from '@/services/failureText';

/** The notebook as it was at the end of each week. */
export function AINotebookSnapshotArchiveScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const scrollEnd = useScrollEnd();
  const { items, state, failure, refreshing, isLoadingMore, fetch, refresh, loadMore } = useSnapshots();
  const list = useKeyedList(items, keyOf);
  return (
    <View style={{ flex: 1, backgroundColor: colors.background }}>
      {state === 'loading' ? <ListLoading /> : null}
      {state === 'failed' ? (
        <ScreenMessage
          doodle="alert"
          title={t('errors.api.fetch_failed')}
          text={failureText(failure) || t('common.check_network')}
          action={t('common.retry')}
          onAction={() => void fetch()}
        />
      ) : null}
      {state === 'ready' ? (
        <FlashList
          {...list}
          refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
          contentContainerStyle={{
            paddingHorizontal: SCREEN_EDGE,
            paddingTop: SPACE.s,
            paddingBottom: scrollEnd,
          }}
          onEndReachedThreshold={0.4}
          onEndReached={() => void loadMore()}
          ListEmptyComponent={
            <ScreenMessage
              doodle="book"
              title={t('ai_notebook_snapshot.archive_empty_title')}
              text={t('ai_notebook_snapshot.archive_empty_subtitle')}
            />
          }
          ListFooterComponent={isLoadingMore ? <Spinner color={colors.tint} style={styles.more} /> : null}
          renderItem={({ item }) => <SnapshotCard snapshot={item} />}
        />
      ) : null}
    </View>
  );
}

const LONGEST_PREVIEW = 140;

function SnapshotCard({ snapshot }: { snapshot: AINotebookSnapshot }) {
  const router = useRouter();
  const { locale } = useLocalization();
  const { colors } = useThemeContext();
  const weekStart = snapshot.weekStart.slice(0, 10);
  const highlights = inOneGo(snapshot.highlights ?? '');
  const preview =
    highlights.length > LONGEST_PREVIEW ? `${cutText(highlights, LONGEST_PREVIEW)}…` : highlights;
  return (
    <Pressable
      role="button"
      onPress={() => router.push({ pathname: '/ai-notebook-snapshot', params: { weekStart } })}
      style={({ pressed }) => [
        styles.card,
        { backgroundColor: colors.card.background },
        pressed && { opacity: 0.7 },
      ]}
    >
      <View style={styles.head}>
        <Glyph family="rounded" name="journal-outline" size={20} color={colors.accent.green} />
        <Text style={[styles.week, { color: colors.text }]}>{reportWeek(weekStart, locale)}</Text>
        <SettingsChevron />
      </View>
      {preview ? (
        <Text numberOfLines={3} style={[styles.preview, { color: colors.textSecondary }]}>
          {preview}
        </Text>
      ) : null}
    </Pressable>
  );
}

/** Line breaks would leave the few lines of a card half empty. */
const inOneGo = (text: string) =>
  text
    .trim()
    .replace(/\n\s*\n/g, ' · ')
    .replace(/\s+/g, ' ');

const keyOf = ({ id }: AINotebookSnapshot) => String(id);

const styles = StyleSheet.create({
  card: { gap: SPACE.s, marginBottom: SPACE.m, padding: SPACE.l, borderRadius: RADIUS.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  week: { flex: 1, fontSize: TEXT_SIZE.field, fontWeight: '600' },
  preview: { fontSize: TEXT_SIZE.body, lineHeight: 21, fontStyle: 'italic' },
  more: { paddingVertical: SPACE.l },
});
