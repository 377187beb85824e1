import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { type SwipeAction, SwipeableRow } from '@/components/ui/list';
import { GROUP_GAP, GroupedRow } from '@/components/ui/list/GroupedRow';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import type { TaskListRowItem } from '@/domain/tasks/taskListRows';
import type { TodaysDose } from '@/hooks/health/useTodayMedications';
import { CompletedDivider } from '../dividers/CompletedDivider';
import { DateRangeDivider } from '../dividers/DateRangeDivider';
import { OverdueDivider } from '../dividers/OverdueDivider';
import { RecurringTaskItem } from '../rows/RecurringTaskItem';
import { TaskItemCompact } from '../rows/TaskItemCompact';
import { MedicationTaskItem } from './MedicationTaskItem';
import { OlderOverdueToggle } from './OlderOverdueToggle';

/** All of them stay the same as long as the list is there. */
export interface TaskListRowActions {
  onToggleStatus: (taskId: number, status: TaskStatus) => unknown;
  onTaskPress: (task: Task) => void;
  onEdit: (task: Task) => void;
  onDelete: (taskId: number) => void;
  onAIReschedule: () => void;
  onSwipeableWillOpen: (close: () => void) => void;
  onSwipeableClose: (close: () => void) => void;
  onToggleMedication: (dose: TodaysDose) => void;
  onToggleOlderOverdue: () => void;
}

interface Props extends TaskListRowActions {
  item: TaskListRowItem<TodaysDose>;
}

/** One row of the task list with the dividers above it. */
export const TaskListRow = memo(function TaskListRow(props: Props) {
  const { item } = props;
  const gap = { paddingTop: item.groupGap ? GROUP_GAP : 0 };
  if (item.medDose) {
    return (
      <View style={gap}>
        <GroupedRow isFirst={item.groupStart} isLast={item.groupEnd}>
          <MedicationTaskItem dose={item.medDose} onToggle={props.onToggleMedication} />
        </GroupedRow>
      </View>
    );
  }
  if (item.overdueToggle) {
    return (
      <View style={gap}>
        <Dividers {...props} hidesOverdueLabel />
        <GroupedRow isFirst={item.groupStart} isLast={item.groupEnd}>
          <OlderOverdueToggle {...item.overdueToggle} onPress={props.onToggleOlderOverdue} />
        </GroupedRow>
      </View>
    );
  }
  if (!item.task) return null;
  return (
    <View style={gap}>
      {item.task.isRecurrenceTemplate ? (
        <GroupedRow isFirst={item.groupStart} isLast={item.groupEnd}>
          <RecurringTaskItem grouped task={item.task} onPress={props.onTaskPress} />
        </GroupedRow>
      ) : (
        <>
          <Dividers {...props} />
          <SwipeableTask {...props} task={item.task} />
        </>
      )}
    </View>
  );
}, isSameRow);

const MARGIN = { top: 6, bottom: 6 };

function SwipeableTask({ item, task, onEdit, onDelete, ...props }: Props & { task: Task }) {
  const { t } = useLocalization();
  const actions = useMemo<SwipeAction[]>(
    () => [
      { icon: 'edit', color: '#FFB800', label: t('controls.edit'), onPress: () => onEdit(task) },
      { icon: 'trash', color: '#FF6B6B', label: t('tasks.actions.delete'), onPress: () => onDelete(task.id) },
    ],
    [task, onEdit, onDelete, t],
  );
  return (
    <SwipeableRow
      rowKey={task.id}
      rightActions={actions}
      actionsVerticalMargin={MARGIN}
      onWillOpen={props.onSwipeableWillOpen}
      onDidClose={props.onSwipeableClose}
    >
      <GroupedRow isFirst={item.groupStart} isLast={item.groupEnd}>
        <TaskItemCompact
          grouped
          task={task}
          onToggleStatus={props.onToggleStatus}
          onPress={props.onTaskPress}
          onEdit={onEdit}
          onDelete={onDelete}
          highlightFocus={item.isNextUp}
        />
      </GroupedRow>
    </SwipeableRow>
  );
}

function Dividers({ item, onAIReschedule, hidesOverdueLabel }: Props & { hidesOverdueLabel?: boolean }) {
  const { t } = useLocalization();
  return (
    <>
      {item.completedDividerLabel ? <CompletedDivider label={item.completedDividerLabel} /> : null}
      {item.overdueDividerLabel ? (
        <OverdueDivider
          label={item.overdueDividerLabel}
          hideLabel={hidesOverdueLabel}
          rescheduleLabel={t('tasks.filter.ai_reschedule')}
          onReschedule={onAIReschedule}
        />
      ) : null}
      {item.dateRangeDividerLabel ? <DateRangeDivider label={item.dateRangeDividerLabel} /> : null}
    </>
  );
}

/** The list makes its rows and doses anew at each change; most say the same as before. */
function isSameRow({ item, ...actions }: Props, { item: next, ...nextActions }: Props): boolean {
  const { medDose = {}, ...row } = item;
  const { medDose: nextDose = {}, ...nextRow } = next;
  return (
    isShallowEqual(row, nextRow) && isShallowEqual(medDose, nextDose) && isShallowEqual(actions, nextActions)
  );
}

function isShallowEqual<T extends object>(one: T, other: T): boolean {
  const names = Object.keys(one) as (keyof T)[];
  return names.length === Object.keys(other).length && names.every((name) => one[name] === other[name]);
}
