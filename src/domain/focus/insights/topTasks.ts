import type { Task, TaskStatus } from '@/domain/tasks/task';
import type { FocusHistoryRecord } from '../focusHistory';

export interface TopTaskEntry {
  taskId: number;
  /** None is known of a task that was deleted before its title reached this device. */
  title: string | undefined;
  focusMinutes: number;
  sessions: number;
  status: TaskStatus | 'UNKNOWN';
}

/** The tasks that the most time went into. */
export function topTasks(
  sessions: readonly FocusHistoryRecord[],
  tasks: Pick<ReadonlyMap<number, Pick<Task, 'title' | 'status'>>, 'get'>,
  limit: number,
  /** Also older sessions may know the title. */
  history: readonly FocusHistoryRecord[] = sessions,
): TopTaskEntry[] {
  const sums = new Map<number, { seconds: number; sessions: number }>();
  for (const { task, elapsedSec } of sessions) {
    if (!task?.id) continue;
    const sum = sums.get(task.id) ?? { seconds: 0, sessions: 0 };
    sums.set(task.id, { seconds: sum.seconds + elapsedSec, sessions: sum.sessions + 1 });
  }
  return [...sums]
    .map(([taskId, { seconds, sessions }]) => ({ taskId, focusMinutes: Math.round(seconds / 60), sessions }))
    .sort((a, b) => b.focusMinutes - a.focusMinutes)
    .slice(0, limit)
    .map((entry) => {
      const task = tasks.get(entry.taskId);
      const title = task?.title || titleIn(history, entry.taskId);
      return { ...entry, title, status: task?.status ?? 'UNKNOWN' };
    });
}

const titleIn = (history: readonly FocusHistoryRecord[], id: number) =>
  history.find(({ task }) => task?.id === id && task.title)?.task?.title;
