import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DropdownMenu } from '@/components/ui/header';
import {
  FOCUS_INSIDE,
  RADIUS,
  SPACE,
  TEXT_SIZE,
  TOUCH_HEIGHT,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';
import { isFinished, PRIORITY_CONFIG, type Task } from '@/domain/tasks/task';
import { formatCompletedDate, formatTaskDueDateLocal, isTaskOverdue } from '@/domain/time';
import { useTask } from '@/hooks/tasks/useTask';
import { TickBox } from './TickBox';

export interface TaskRowActions {
  onToggle: (task: Task) => void;
  onEdit: (task: Task) => void;
  onDelete: (task: Task) => void;
}

interface Props extends TaskRowActions {
  /** As it was when the list was made; the row itself shows the newest state. */
  task: Task;
}

/** One task: its tick, what it is, until when, and a menu. */
export const TaskRow = memo(function TaskRow({ task: listed, onToggle, onEdit, onDelete }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const task = useTask(listed.id) ?? listed;
  const isDone = isFinished(task.status);
  const title = task.title.trim() || t('tasks.untitled_task');
  const menu = [
    { id: 'edit', title: t('controls.edit'), icon: 'pencil', onPress: () => onEdit(task) } as const,
    {
      id: 'delete',
      title: t('tasks.actions.delete'),
      icon: 'trash',
      color: colors.status.error,
      onPress: () => onDelete(task),
    } as const,
  ];
  return (
    <View style={styles.row}>
      <TickBox isTicked={isDone} label={title} onPress={() => onToggle(task)} />
      <View style={[styles.content, { borderBottomColor: withAlpha(colors.textSecondary, 0x24) }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityHint={t('controls.edit')}
          onPress={() => onEdit(task)}
          style={({ pressed }) => [styles.body, pressed && styles.pressed]}
        >
          <Text
            numberOfLines={3}
            style={[
              styles.title,
              { color: isDone ? colors.textSecondary : colors.text },
              isDone && styles.done,
            ]}
          >
            {title}
          </Text>
          <Details task={task} />
        </Pressable>
        <DropdownMenu
          items={[...menu]}
          triggerIcon="ellipsis-h"
          triggerSize={16}
          triggerButtonStyle={styles.menu}
          accessibilityLabel={`${t('controls.more')}: ${title}`}
        />
      </View>
    </View>
  );
});

/** When it is due and how much it matters; a task without either has one line. */
function Details({ task }: { task: Task }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const isDone = isFinished(task.status);
  const time = task.dueAtLocal || task.startAtLocal;
  const due = isDone
    ? task.completedAt && formatCompletedDate(task.completedAt, t)
    : time && formatTaskDueDateLocal(time, t);
  const isLate = isTaskOverdue(task);
  const hasWeight = !isDone && task.priority !== 'MEDIUM';
  if (!due && !hasWeight) return null;
  return (
    <View style={styles.details}>
      {due ? (
        <Text style={[styles.detail, { color: isLate ? colors.status.error : colors.textSecondary }]}>
          {isLate ? `${t('tasks.filter.overdue')} · ${due}` : due}
        </Text>
      ) : null}
      {hasWeight ? (
        <View style={styles.priority}>
          <View style={[styles.dot, { backgroundColor: PRIORITY_CONFIG[task.priority].color }]} />
          <Text style={[styles.detail, { color: colors.textSecondary }]}>
            {t(PRIORITY_CONFIG[task.priority].labelKey)}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  body: {
    flex: 1,
    minHeight: TOUCH_HEIGHT,
    justifyContent: 'center',
    paddingVertical: SPACE.s,
    gap: 3,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
  pressed: { opacity: 0.6 },
  menu: { opacity: 0.45 },
  title: { fontSize: TEXT_SIZE.field, lineHeight: 22 },
  done: { textDecorationLine: 'line-through' },
  details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACE.m, rowGap: 2 },
  detail: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
  priority: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
