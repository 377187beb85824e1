import { StyleSheet, Text, View } from 'react-native';
import { FocusHistoryTimeline } from '@/components/focus/history/FocusHistoryTimeline';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import { formatFocusDuration } from '@/domain/focus/durationTexts';
import type { TaskFocusHistory } from '@/hooks/tasks/useTaskFocusHistory';
import { useTaskNotes } from '@/hooks/tasks/useTaskNotes';

interface Props {
  taskId: number;
  history: TaskFocusHistory;
}

/** The time that went into a task, with what was noted of it. */
export function FocusHistoryPanel({ taskId, history }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { records, isLoading, error, saveRecord } = history;
  const notes = useTaskNotes(taskId);
  const minutes = Math.floor(records.reduce((sum, { elapsedSec }) => sum + (elapsedSec || 0), 0) / 60);
  const quiet = { color: colors.textSecondary };
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      {minutes > 0 ? (
        <Text style={[styles.title, { color: colors.text }]}>
          {t('tasks.detail.focus_invested', { duration: formatFocusDuration(minutes * 60) })}
        </Text>
      ) : null}
      {isLoading ? (
        <Spinner size="small" color={colors.text} style={styles.instead} />
      ) : error ? (
        <Text style={[styles.text, styles.instead, quiet]}>{error}</Text>
      ) : records.length + notes.length > 0 ? (
        <FocusHistoryTimeline
          records={records}
          comments={notes}
          variant="activity"
          onSaveRecord={saveRecord}
        />
      ) : (
        <View style={styles.instead}>
          <Glyph name="history" size={32} color={colors.textSecondary} />
          <Text style={[styles.emptyTitle, quiet]}>{t('tasks.detail.focus_history_empty')}</Text>
          <Text style={[styles.text, quiet]}>{t('tasks.detail.focus_history_empty_desc')}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.m, padding: SPACE.l, borderRadius: RADIUS.paper },
  title: { fontSize: 16, lineHeight: 23, fontWeight: '700' },
  instead: { alignItems: 'center', gap: SPACE.s, paddingVertical: SPACE.xl },
  emptyTitle: { fontSize: 16, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 15, lineHeight: 22, textAlign: 'center' },
});
