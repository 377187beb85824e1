import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import type { Task } from '@/domain/tasks/task';
import { formatTaskDueDate, formatTaskDueDateLocal } from '@/domain/time';
import type { Translate } from '@/i18n';
import { cardLook } from './cardLook';
import { KEEPS_KEYBOARD } from './keepKeyboard';

interface TaskMentionPanelProps {
  tasks: Task[];
  maxHeight?: number;
  onTaskSelect: (task: Task) => void;
}

/** The tasks that the user may mean by what they type after an "@". */
export function TaskMentionPanel({ tasks, maxHeight, onTaskSelect }: TaskMentionPanelProps) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  return (
    <ScrollView
      keyboardShouldPersistTaps="always"
      style={[styles.panel, { maxHeight }, cardLook(colors, currentTheme)]}
    >
      {tasks.map((task) => (
        <Pressable
          key={task.id}
          {...KEEPS_KEYBOARD}
          role="button"
          onPress={() => onTaskSelect(task)}
          style={({ pressed }) => [styles.task, pressed && { backgroundColor: colors.button.secondary }]}
        >
          <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
            {task.title || t('tasks.untitled_task')}
          </Text>
          <Text numberOfLines={1} style={[styles.due, { color: colors.textSecondary }]}>
            {dueLabel(task, t)}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

function dueLabel({ dueAtLocal, startAtLocal, dueAt, startAt }: Task, t: Translate): string {
  const wallTime = dueAtLocal || startAtLocal;
  if (wallTime) return formatTaskDueDateLocal(wallTime, t, true);
  return formatTaskDueDate(dueAt || startAt || '', t, true);
}

const styles = StyleSheet.create({
  panel: { flexGrow: 0, minHeight: 40, marginBottom: SPACE.s, borderRadius: RADIUS.card, overflow: 'hidden' },
  task: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACE.m,
    minHeight: TOUCH_HEIGHT,
    paddingHorizontal: SPACE.l,
    ...FOCUS_INSIDE,
  },
  title: { flexShrink: 1, fontSize: TEXT_SIZE.body },
  due: { flexShrink: 0, fontSize: TEXT_SIZE.small },
});
