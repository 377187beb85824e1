import type { Task } from '../../../../../src/domain/tasks/task';
import type { Answer, ToolUse } from '../../assistantTypes';

/** Says what was done with a task, and shows its card. */
export const taskAnswer = (type: 'TASK_CREATED' | 'TASK_UPDATED', text: string, task: Task): Answer => ({
  text,
  action: { type, payload: { task } },
  metadata: {
    taskId: String(task.id),
    taskTitle: task.title,
    taskStatus: task.status,
    taskDueAt: task.dueAt,
    ...(task.dueAtLocal && { taskDueDate: task.dueAtLocal }),
    task,
  },
  tools: [SAVE],
});

export const SAVE: ToolUse = { name: 'createOrUpdateTask', kind: 'write', ms: 400 };
export const SEARCH: ToolUse = { name: 'queryTasks', kind: 'read', ms: 300 };
