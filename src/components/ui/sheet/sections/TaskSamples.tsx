/*
 * Shows the rows, dividers, statistics and selectors of the task list with made-up tasks. The
 * tasks and figures are constants built once when the module loads, and their handlers do nothing,
 * so no press can change a task. Just the two selectors at the end hold state, and what is chosen
 * there does not touch the rows above.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DateRangeDivider } from '@/components/tasks/dividers/DateRangeDivider';
import { OverdueDivider } from '@/components/tasks/dividers/OverdueDivider';
import { TaskStats } from '@/components/tasks/header/TaskStats';
import { RecurringTaskItem } from '@/components/tasks/rows/RecurringTaskItem';
import { TaskItemCompact } from '@/components/tasks/rows/TaskItemCompact';
import { PrioritySelector } from '@/components/tasks/selectors/PrioritySelector';
import { StatusSelector } from '@/components/tasks/selectors/StatusSelector';
import { SwipeableRow } from '@/components/ui/list';
import { DottedPager } from '@/components/ui/tabs';
import { SCREEN_EDGE } from '@/components/ui/theme';
import { buildNewTask } from '@/domain/tasks/localTask';
import type { Task, TaskPriority, TaskStatus } from '@/domain/tasks/task';
import type { TaskStatsSummary } from '@/domain/tasks/taskStats';
import { Caption, SampleGroup } from '../Sample';

/**
 * Starts from a complete new task and lays the given fields over it. They are spread last, so they
 * win over the defaults: URGENT keeps its own priority whatever buildNewTask sets. The time is
 * fixed, so the samples do not depend on the day they are looked at.
 */
const task = (id: number, title: string, fields: Partial<Task> = {}): Task => ({
  ...buildNewTask({ title }, { id, clientId: '', userId: '', now: '2026-05-04T08:00:00.000Z' }),
  ...fields,
});
/**
 * The long title shows how a row copes with more text than fits beside its other parts.
 */
const URGENT = task(1, 'Call the landlord about the broken heating before it gets cold', {
  priority: 'URGENT',
  dueAtLocal: '2026-05-04 09:30:00',
});
/**
 * Two of five steps are done. The counts are given directly, with no subtasks behind them.
 */
const STEPS = task(2, 'Pack for the trip', {
  priority: 'HIGH',
  _count: { subTasks: 5, completedSubTasks: 2 },
});
/**
 * One occurrence of a repeating task, marked as such by its master's id. No sample here has the id
 * 9.
 */
const INSTANCE = task(3, 'Water the plants', { recurrenceMasterId: 9 });
/**
 * The repeating task itself, due on Tuesdays and Fridays. It is drawn twice below, once grouped
 * and once on its own, to compare the two looks.
 */
const TEMPLATE = task(4, 'Water the plants', {
  isRecurrenceTemplate: true,
  rruleString: 'FREQ=WEEKLY;BYDAY=TU,FR',
  priority: 'HIGH',
});

/**
 * Written out by hand and not counted from the tasks above, so changing a sample task does not
 * move these figures.
 */
const STATS: TaskStatsSummary = {
  total: 40,
  completed: 24,
  pending: 9,
  inProgress: 1,
  cancelled: 0,
  completionRate: 48,
  thisWeekCompleted: 11,
  thisWeekTotal: 12,
  todayTasksCount: 6,
};

/**
 * Stands in where a component needs a handler but the sample has nothing to do.
 */
const quiet = () => {};

/** The rows of the task list, and what is chosen for a task. */
export function TaskSamples() {
  // Priority and status are held apart, and each selector gets its value and setter directly. The
  // two are laid out differently, one wrapping and one in a single line.
  const [priority, setPriority] = useState<TaskPriority>('MEDIUM');
  const [status, setStatus] = useState<TaskStatus>('PENDING');
  // The handlers that each TaskItemCompact below needs, spread first so that a row adds just its
  // task and its look.
  const row = { onToggleStatus: quiet, onPress: quiet, onEdit: quiet, onDelete: quiet };
  return (
    <SampleGroup title="Tasks" from="@/components/tasks/rows, /dividers, /header, /selectors">
      <View style={{ paddingHorizontal: SCREEN_EDGE, gap: 8 }}>
        <SwipeableRow rightActions={[{ icon: 'edit', color: '#FFB800', label: 'Edit', onPress: quiet }]}>
          <TaskItemCompact {...row} task={URGENT} />
        </SwipeableRow>
        <TaskItemCompact {...row} task={STEPS} showActionButtons />
        <TaskItemCompact {...row} task={INSTANCE} grouped highlightFocus />
        <RecurringTaskItem task={TEMPLATE} onPress={quiet} grouped />
        <RecurringTaskItem task={TEMPLATE} onPress={quiet} />
        <DateRangeDivider label="Completed yesterday" />
        <OverdueDivider label="Overdue" rescheduleLabel="AI Reschedule" onReschedule={quiet} />
        <DottedPager
          pageStyle={{ height: 300 }}
          pages={[
            {
              label: 'Weekly Progress',
              content: (
                <TaskStats
                  fill
                  stats={STATS}
                  weeklyFocusTime={5400}
                  weeklyGoal={20}
                  activeFilter="TODAY"
                  onFilterChange={quiet}
                />
              ),
            },
            { label: 'Another page', content: <Caption text="Another page" /> },
          ]}
        />
        <Caption text="Wrapping" />
        <PrioritySelector value={priority} onChange={setPriority} />
        <Caption text="In a single line" />
        <StatusSelector value={status} onChange={setStatus} layout="single-line" />
      </View>
    </SampleGroup>
  );
}
