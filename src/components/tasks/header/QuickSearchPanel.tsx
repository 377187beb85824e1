import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import type { Task } from '@/domain/tasks/task';
import { formatTaskDueDate, formatTaskDueDateLocal } from '@/domain/time/timeLabels';
import type { Translate } from '@/i18n';

interface Props {
  tasks: readonly Task[];
  onSelect: (task: Task) => void;
}

/** The tasks that somebody may mean who types, whatever the list shows. */
export function QuickSearchPanel({ tasks, onSelect }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const quiet = { color: colors.textSecondary };
  return (
    <View
      style={[styles.panel, { backgroundColor: colors.card.background, borderColor: colors.card.border }]}
    >
      <View style={styles.heading}>
        <Glyph name="bolt" size={12} color={colors.textSecondary} />
        <Text style={[styles.title, quiet]}>{t('tasks.quick_search')}</Text>
      </View>
      {tasks.length === 0 ? (
        <Text style={[styles.none, quiet]}>{t('tasks.no_quick_search_results')}</Text>
      ) : null}
      {tasks.map((task) => (
        <Pressable
          key={task.id}
          role="button"
          onPress={() => onSelect(task)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <Glyph name="check-circle-o" size={16} color={colors.textSecondary} />
          <Text numberOfLines={1} style={[styles.task, { color: colors.text }]}>
            {task.title || t('tasks.untitled_task')}
          </Text>
          <Text numberOfLines={1} style={[styles.time, quiet]}>
            {timeOf(task, t)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

function timeOf({ dueAtLocal, startAtLocal, startAt, dueAt }: Task, t: Translate): string {
  const local = dueAtLocal || startAtLocal || startAt;
  return local ? formatTaskDueDateLocal(local, t, true) : formatTaskDueDate(dueAt ?? '', t, true);
}

const styles = StyleSheet.create({
  panel: { paddingVertical: SPACE.s, borderRadius: 14, borderWidth: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 14, paddingVertical: 6 },
  title: { fontSize: 11, fontWeight: '600', letterSpacing: 0.5, textTransform: 'uppercase' },
  none: { fontSize: 14, paddingHorizontal: 14, paddingVertical: SPACE.s },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: TOUCH_HEIGHT,
    paddingHorizontal: 14,
    ...FOCUS_INSIDE,
  },
  pressed: { opacity: 0.6 },
  task: { flex: 1, fontSize: TEXT_SIZE.body },
  time: { minWidth: 70, fontSize: TEXT_SIZE.tiny, textAlign: 'right' },
});
