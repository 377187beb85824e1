import { isFinished, type Task, type TaskPriority } from '@/domain/tasks/task';
import { isRecurringInstance } from '@/domain/tasks/taskStatus';
import { clock } from '@/platform/clock';
import type { CalendarSyncRules, CalendarSyncSettings, CalendarSyncTaskTypes } from './syncSettings';

const PRIORITIES: Record<CalendarSyncRules['priorityFilter'], readonly TaskPriority[] | null> = {
  all: null,
  high_and_urgent: ['HIGH', 'URGENT'],
  urgent_only: ['URGENT'],
};
const RANGE_DAYS = { today: 1, week: 7, month: 30, all: null } as const;

/** Whether a task gets an event of its own accord. One that the user touches gets it whatever the rules say. */
export function passesSyncRules(
  task: Task,
  { syncTaskTypes, syncRules }: Pick<CalendarSyncSettings, 'syncTaskTypes' | 'syncRules'>,
): boolean {
  const { timeRange, priorityFilter, includeSubtasks, includeOverdue } = syncRules;
  if (!isTaskSyncable(task, syncTaskTypes) || (task.parentId && !includeSubtasks)) return false;
  if (!matchesPriorityFilter(task.priority, priorityFilter)) return false;
  return !!task.rruleString || matchesTimeRange(task, timeRange, includeOverdue);
}

/** Occurrences never get an event: their template stands for the series. */
export function isTaskSyncable(task: Task, types: CalendarSyncTaskTypes): boolean {
  const { id, status, startAt, dueAt, rruleString } = task;
  if (!(id > 0) || isRecurringInstance(task) || isFinished(status)) return false;
  if (rruleString && !types.recurring) return false;
  return startAt ? types.withStartTime : !!dueAt && types.withDueDate;
}

export function matchesPriorityFilter(
  priority: TaskPriority,
  filter: CalendarSyncRules['priorityFilter'],
): boolean {
  return PRIORITIES[filter]?.includes(priority) ?? true;
}

export function matchesTimeRange(
  { startAt, dueAt }: Pick<Task, 'startAt' | 'dueAt'>,
  range: CalendarSyncRules['timeRange'],
  includeOverdue: boolean,
): boolean {
  const time = Date.parse(dueAt ?? startAt ?? '');
  const today = new Date(clock.now());
  today.setHours(0, 0, 0, 0);
  if (Number.isNaN(time)) return false;
  if (time < today.getTime()) return includeOverdue;
  const days = RANGE_DAYS[range];
  // Days of the calendar: some have 23 or 25 hours.
  return days === null || time < today.setDate(today.getDate() + days);
}
