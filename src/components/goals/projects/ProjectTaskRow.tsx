import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TaskItemCompact } from '@/components/tasks/rows/TaskItemCompact';
import { SwipeableRow } from '@/components/ui/list';
import { GroupedRow } from '@/components/ui/list/GroupedRow';
import type { Task } from '@/domain/tasks/task';
import type { useLinkedTasks } from '@/hooks/goals/useLinkedTasks';

interface Props {
  task: Task;
  isFirst: boolean;
  isLast: boolean;
  tasks: Pick<ReturnType<typeof useLinkedTasks>, 'toggleStatus' | 'openTask' | 'edit' | 'remove'>;
}

const MARGIN = { top: 6, bottom: 6 };

export function ProjectTaskRow({ task, isFirst, isLast, tasks }: Props) {
  const { t } = useLocalization();
  const remove = (taskId: number) => void tasks.remove(taskId);
  return (
    <SwipeableRow
      rowKey={task.id}
      rightActions={[
        { icon: 'edit', color: '#FFB800', label: t('controls.edit'), onPress: () => tasks.edit(task) },
        { icon: 'trash', color: '#FF6B6B', label: t('tasks.actions.delete'), onPress: () => remove(task.id) },
      ]}
      actionsVerticalMargin={MARGIN}
    >
      <GroupedRow isFirst={isFirst} isLast={isLast}>
        <TaskItemCompact
          grouped
          task={task}
          onToggleStatus={tasks.toggleStatus}
          onPress={tasks.openTask}
          onEdit={tasks.edit}
          onDelete={remove}
        />
      </GroupedRow>
    </SwipeableRow>
  );
}
