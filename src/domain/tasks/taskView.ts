import { toLocalTimeText } from '@/domain/time/convertTime';
import { getStartOfWeekWithDayStart } from '@/domain/time/dayStart';
import { toTimeText } from '@/domain/time/wallTime';
import { matchesSearch, sortTasksOffline } from './offlineTasks';
import { isFinished, type Task } from './task';
import { getFilteredIncompleteTasks, keptBy } from './taskFilters';
import { sortByChange, sortByCompletedTime } from './taskOrder';
import { getTaskFilterType, type TaskFilterType, type TaskQuery } from './taskQuery';
import { percentOf, type TaskStatsSummary } from './taskStats';

export interface HeldTasks {
  incompleteTasks: Task[];
  completedTasks: Task[];
  recurringTasks: Task[];
}

/** How the user counts days. */
export interface UserDay {
  /** YYYY-MM-DD. */
  today: string;
  timezone: string;
  dayStartMinute: number;
}

/** What a task list shows for a query, from the tasks that the device holds. */
export function shownTasks(held: HeldTasks, query: TaskQuery, day: UserDay): Task[] {
  const type = getTaskFilterType(query);
  const term = query.search?.trim().toLowerCase();
  const matches = term ? matchesSearch(term) : () => true;
  const shown = tasksOfView(held, query, day).filter(
    (task) => (!query.priority || task.priority === query.priority) && matches(task),
  );
  const isByDueTime = query.sortBy === 'dueAt' && query.sortOrder !== 'desc';
  // The day has an order of its own, and open tasks stand by their due times already.
  const isInOrder = type === 'TODAY' || (isByDueTime && !NOT_OPEN.includes(type));
  return isInOrder ? shown : sortTasksOffline(shown, query.sortBy, query.sortOrder);
}

const NOT_OPEN: readonly TaskFilterType[] = ['RECURRING', 'COMPLETED', 'CANCELLED'];

function tasksOfView(held: HeldTasks, query: TaskQuery, day: UserDay): Task[] {
  const type = getTaskFilterType(query);
  // Archived ones are held, too, once they were looked at.
  if (type === 'RECURRING')
    return sortByChange(held.recurringTasks.filter(({ status }) => !isFinished(status)));
  if (type === 'COMPLETED' || type === 'CANCELLED') {
    const isGivenUp = type === 'CANCELLED';
    return sortByCompletedTime(
      held.completedTasks.filter(({ status }) => (status === 'CANCELLED') === isGivenUp),
    );
  }
  const today = query.todayDate || day.today;
  return getFilteredIncompleteTasks(held.incompleteTasks, type, today, day.timezone, day.dayStartMinute);
}

/** The figures of the statistics cards, counted on the device. */
export function countTasks({ incompleteTasks, completedTasks }: HeldTasks, day: UserDay): TaskStatsSummary {
  const { today, timezone, dayStartMinute } = day;
  const count = (type: 'TODAY' | 'THIS_WEEK' | 'PENDING' | 'IN_PROGRESS') =>
    incompleteTasks.filter(keptBy(type, today, timezone, dayStartMinute)).length;
  const weekStart = toTimeText(getStartOfWeekWithDayStart(timezone, dayStartMinute));
  const thisWeekCompleted = completedTasks.filter(
    ({ completedAt, completedAtLocal }) =>
      (completedAtLocal || toLocalTimeText(completedAt) || '') >= weekStart,
  ).length;
  const thisWeekTotal = count('THIS_WEEK');
  return {
    total: incompleteTasks.length + completedTasks.length,
    completed: completedTasks.length,
    pending: count('PENDING'),
    inProgress: count('IN_PROGRESS'),
    cancelled: 0,
    completionRate: percentOf(thisWeekCompleted, thisWeekTotal + thisWeekCompleted),
    thisWeekCompleted,
    thisWeekTotal,
    todayTasksCount: count('TODAY'),
  };
}
