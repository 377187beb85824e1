import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordListScreen } from '@/components/shell/RecordListScreen';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { SettingsChevron } from '@/components/ui/settings';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { cutText } from '@/domain/chat/cutText';
import type { AINotebookSnapshot } from '@/domain/companion/knowledge';
import { reportWeek } from '@/domain/reports/reportDates';
import { useSnapshots } from '@/hooks/companion/useSnapshots';

/** The notebook as it was at the end of each week. */
export function AINotebookSnapshotArchiveScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { items, isLoadingMore, loadMore, ...load } = useSnapshots();
  return (
    <RecordListScreen
      items={items}
      keyOf={keyOf}
      load={load}
      onEndReachedThreshold={0.4}
      onEndReached={() => void loadMore()}
      empty={
        <ScreenMessage
          doodle="book"
          title={t('ai_notebook_snapshot.archive_empty_title')}
          text={t('ai_notebook_snapshot.archive_empty_subtitle')}
        />
      }
      ListFooterComponent={isLoadingMore ? <Spinner color={colors.tint} style={styles.more} /> : null}
      renderItem={(snapshot) => <SnapshotCard snapshot={snapshot} />}
    />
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
        <Text style={[styles.week, { color: colors.text }]}>{reportWeek(weekStart, locale, 'long')}</Text>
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
