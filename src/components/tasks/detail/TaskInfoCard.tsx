import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TaskStatusCheckbox } from '@/components/tasks/rows/TaskStatusCheckbox';
import { type TaskScheduleChange, TaskScheduleEditorModal } from '@/components/tasks/schedule';
import { PrioritySelector } from '@/components/tasks/selectors/PrioritySelector';
import { StatusSelector } from '@/components/tasks/selectors/StatusSelector';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import {
  PRIORITY_CONFIG,
  TASK_STATUS_CONFIG,
  type Task,
  type TaskPriority,
  type TaskStatus,
} from '@/domain/tasks/task';
import { ChoiceDialog } from './ChoiceDialog';
import { TaskBadge } from './TaskBadge';
import { TaskDescriptionCard } from './TaskDescriptionCard';
import { TaskScheduleRow } from './TaskScheduleRow';

interface TaskInfoCardProps {
  task: Task;
  onToggleCompletion: () => void;
  onStartFocus: () => void;
  /** Also of the one that it has already, like a status. */
  onPriorityChange: (priority: TaskPriority) => void;
  onStatusChange: (status: TaskStatus) => void;
  onScheduleChange: (change: Partial<TaskScheduleChange>) => void;
  /** Left out, the description can only be read. */
  onDescriptionChange?: (description: string) => void;
  /** Offered for an occurrence of a series that is late by two days or more. */
  onBackOnTrack?: () => void;
}

/** What a task is, how it stands and when it happens; whatever can be changed is changed by a tap on it. */
export function TaskInfoCard(props: TaskInfoCardProps) {
  const { task, onDescriptionChange } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [open, setOpen] = useState<'priority' | 'status' | 'schedule' | null>(null);
  const close = () => setOpen(null);
  /** What is chosen is done before the dialog goes. */
  const choosing =
    <Value,>(change: (value: Value) => void) =>
    (value: Value) => {
      change(value);
      close();
    };
  const isDone = task.status === 'COMPLETED';
  const status = TASK_STATUS_CONFIG[task.status];
  const priority = PRIORITY_CONFIG[task.priority];
  return (
    <View>
      <View style={[styles.card, { backgroundColor: colors.card.background }]}>
        <View style={styles.heading}>
          <View style={styles.tick}>
            <TaskStatusCheckbox
              status={task.status}
              priority={task.priority}
              label={task.title}
              onToggle={props.onToggleCompletion}
            />
          </View>
          <Text role="heading" style={[styles.title, { color: isDone ? colors.textSecondary : colors.text }]}>
            {task.recurrenceMasterId ? (
              <>
                <Glyph name="repeat" size={17} color={colors.accent.purple} />{' '}
              </>
            ) : null}
            <Text style={isDone && styles.done}>{task.title}</Text>
          </Text>
        </View>
        <View style={styles.badges}>
          <TaskBadge text={t(status.labelKey)} color={status.color} onPress={() => setOpen('status')} />
          <TaskBadge text={t(priority.labelKey)} color={priority.color} onPress={() => setOpen('priority')} />
        </View>
        <TaskScheduleRow
          task={task}
          onPress={() => setOpen('schedule')}
          onStartFocus={props.onStartFocus}
          onBackOnTrack={props.onBackOnTrack}
        />
      </View>
      <TaskDescriptionCard
        title={task.title}
        description={task.description}
        draftKey={`description:${task.clientId || task.id}`}
        onDescriptionChange={onDescriptionChange}
      />
      <ChoiceDialog visible={open === 'status'} title={t('task_form.status_label')} onClose={close}>
        <StatusSelector value={task.status} onChange={choosing(props.onStatusChange)} />
      </ChoiceDialog>
      <ChoiceDialog visible={open === 'priority'} title={t('task_form.priority_label')} onClose={close}>
        <PrioritySelector value={task.priority} onChange={choosing(props.onPriorityChange)} />
      </ChoiceDialog>
      {open === 'schedule' ? (
        <TaskScheduleEditorModal
          visible
          task={task}
          onClose={close}
          onSave={choosing(props.onScheduleChange)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.m, marginBottom: SPACE.m, padding: 20, borderRadius: RADIUS.paper },
  heading: { flexDirection: 'row', gap: SPACE.m },
  // In the middle of the title's first line.
  tick: { height: 27, justifyContent: 'center' },
  title: { flex: 1, minWidth: 0, fontSize: 20, lineHeight: 27, fontWeight: '700' },
  done: { textDecorationLine: 'line-through' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
});
