import type { UserClock } from '@/domain/time/dayStart';
import {
  formatCompletedDateLocal,
  formatTaskDueDateLocal,
  formatTaskTimeRange,
} from '@/domain/time/timeLabels';
import { normalizeTime } from '@/domain/time/wallTime';
import type { Translate } from '@/i18n';
import { isLate } from './overdue';
import type { Task } from './task';

export type TimedTask = Pick<Task, 'status' | 'startAtLocal' | 'dueAtLocal'> &
  Partial<Pick<Task, 'completedAt' | 'updatedAt' | 'completedAtLocal' | 'updatedAtLocal'>>;

/** What a task's time says: it is over, missed, still to begin, under way, or just a date. */
export type TaskTimeState = 'completed' | 'overdue' | 'ahead' | 'begun' | 'due';

interface TaskTime {
  state: TaskTimeState;
  text: string;
  /** The text tells of a start and an end, so that the state's colour would be too much. */
  isRange: boolean;
}

/** When a task happens or happened; null when there is nothing to tell. Compact leaves "Today" out. */
export function taskTimeOf(
  task: TimedTask,
  isCompleted: boolean,
  t: Translate,
  clock: UserClock,
  compact = false,
): TaskTime | null {
  const { startAtLocal: start, dueAtLocal: due } = task;
  if (isCompleted) {
    if (!task.completedAt && !task.updatedAt) return null;
    const text = formatCompletedDateLocal(task.completedAtLocal || task.updatedAtLocal || '', t);
    return { state: 'completed', text, isRange: false };
  }
  if (!start) {
    if (!due) return null;
    const text = formatTaskDueDateLocal(due, t, compact);
    return { state: isLate(task, clock) ? 'overdue' : 'due', text, isRange: false };
  }
  const begun = (normalizeTime(start) ?? '') > clock.now ? 'ahead' : 'begun';
  return {
    state: isLate(task, clock) ? 'overdue' : begun,
    text: formatTaskTimeRange(start, due, t, compact),
    isRange: !!due,
  };
}
