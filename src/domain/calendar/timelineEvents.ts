import type { Task } from '@/domain/tasks/task';
import { getTaskPlacement } from './taskPlacement';

/** A task at its time of day. */
export interface TimelineEvent {
  task: Task;
  date: string;
  /** In minutes after midnight. */
  start: number;
  end: number;
}

/** A task of whole days, both included. */
export interface AllDayItem {
  task: Task;
  start: string;
  end: string;
}

export function mapTasksToEvents(tasks: readonly Task[]): { events: TimelineEvent[]; allDay: AllDayItem[] } {
  const events: TimelineEvent[] = [];
  const allDay: AllDayItem[] = [];
  for (const task of tasks) {
    const placement = task.isRecurrenceTemplate ? null : getTaskPlacement(task);
    if (placement?.kind === 'timed') {
      events.push({ task, date: placement.date, start: placement.start, end: placement.end });
    } else if (placement) {
      allDay.push({ task, start: placement.start, end: placement.end });
    }
  }
  return { events, allDay };
}
