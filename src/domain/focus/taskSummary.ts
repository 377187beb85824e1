import type { TaskContextSummary } from '@/domain/socket/protocol';
import type { SubtaskCount } from '@/domain/tasks/task';
import type { FocusTask } from './focusRecords';

/** The focus timer's view of a task. */
export function convertTaskToContextSummary(task: FocusTask & { _count?: SubtaskCount }): TaskContextSummary {
  const { id, title, description, status, _count } = task;
  const { subTasks = 0, completedSubTasks = 0 } = _count ?? {};
  const done = subTasks > 0 ? completedSubTasks / subTasks : Number(status === 'COMPLETED');
  const progress = Math.min(100, Math.max(0, Math.round(done * 100)));
  return { id, title, description: description ?? null, status, progress, subtasks: [] };
}
