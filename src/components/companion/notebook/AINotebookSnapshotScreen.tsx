import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OneRecordScreen } from '@/components/shell/OneRecordScreen';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Glyph } from '@/components/ui/glyphs';
import { LightMarkdown } from '@/components/ui/markdown';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { AINotebookSnapshot } from '@/domain/companion/knowledge';
import { isDayKey } from '@/domain/health/cycle';
import { reportWeek } from '@/domain/reports/reportDates';
import { useFirstLoad } from '@/hooks/shell/useFirstLoad';
import { useGoBack } from '@/hooks/shell/useGoBack';
import { aiNotebookSnapshotService } from '@/services/companion/notebookService';

/** The notebook of one week, known by its Monday. */
export function AINotebookSnapshotScreen({ weekStart }: { weekStart: string }) {
  const { t } = useLocalization();
  const goBack = useGoBack();
  const { snapshot, ...load } = useSnapshot(weekStart);
  if (snapshot === null) {
    return (
      <ScreenMessage
        doodle="book"
        text={t(
          weekStart ? 'ai_notebook_snapshot.error_not_found' : 'ai_notebook_snapshot.error_missing_week',
        )}
        action={t('ai_notebook_snapshot.button_back')}
        onAction={goBack}
      />
    );
  }
  return (
    <OneRecordScreen load={load} failedText="ai_notebook_snapshot.error_load_failed" onRefresh={load.refresh}>
      {() => snapshot && <Week snapshot={snapshot} />}
    </OneRecordScreen>
  );
}

/** Null when there is none, undefined until that is known. */
function useSnapshot(weekStart: string) {
  // Whoever makes a link to this screen must not choose what the app asks the service for.
  const [snapshot, setSnapshot] = useState<AINotebookSnapshot | null | undefined>(
    isDayKey(weekStart) ? undefined : null,
  );
  const load = useFirstLoad(
    useCallback(async () => {
      if (isDayKey(weekStart)) setSnapshot(await aiNotebookSnapshotService.getByWeekStart(weekStart));
    }, [weekStart]),
    snapshot !== undefined,
  );
  return { snapshot, ...load };
}

function Week({ snapshot: { weekStart, highlights, content } }: { snapshot: AINotebookSnapshot }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const { green } = colors.accent;
  return (
    <>
      <Text style={[styles.small, { color: colors.textSecondary }]}>
        {reportWeek(weekStart.slice(0, 10), locale, 'long')}
      </Text>
      {highlights ? (
        <View style={[styles.card, { backgroundColor: withAlpha(green, 0x1a) }]}>
          <View style={styles.head}>
            <Glyph family="rounded" name="sparkles-outline" size={16} color={green} />
            <Text style={[styles.small, { color: colors.text }]}>
              {t('ai_notebook_snapshot.highlights_label')}
            </Text>
          </View>
          <Text selectable style={[styles.highlights, { color: colors.text }]}>
            {highlights}
          </Text>
        </View>
      ) : null}
      <LightMarkdown look="letter" content={content} />
    </>
  );
}

const styles = StyleSheet.create({
  small: { fontSize: TEXT_SIZE.small, fontWeight: '600', letterSpacing: 0.5, textTransform: 'uppercase' },
  card: { gap: SPACE.s, padding: SPACE.l, borderRadius: RADIUS.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  highlights: { fontSize: TEXT_SIZE.body, lineHeight: 23, fontStyle: 'italic' },
});
