import type {
  RecurringDeleteScope,
  Task,
  TaskMutationInput,
  TaskPriority,
  TaskStatus,
} from '@/domain/tasks/task';
import type { TaskPage, TaskQuery } from '@/domain/tasks/taskQuery';
import { i18n } from '@/i18n';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';
import { ask, demand, noted } from './ask';

// Records go in and out as the service has them; whoever stores them normalises them.

export function getTasks(query: TaskQuery = {}): Promise<TaskPage> {
  const entries = Object.entries(query).filter(([, value]) => value !== null && value !== undefined);
  const text = new URLSearchParams(entries.map(([name, value]) => [name, String(value)])).toString();
  return demand('errors.api.fetch_failed', apiClient.get(`/api/tasks?${text}`));
}

export const getTask = (id: number): Promise<Task> =>
  demand('errors.api.fetch_failed', apiClient.get(`/api/tasks/${id}`));

export async function createTask(input: TaskMutationInput): Promise<Task> {
  const task = await ask<Task>('errors.api.create_failed', apiClient.post('/api/tasks', input));
  if (task === null) throw noted(new Error(i18n.t('errors.api.empty_response')));
  if (typeof task !== 'object' || !task.id) throw noted(new Error(i18n.t('errors.api.invalid_response')));
  if (!task.title?.trim()) console.log('[TaskService] The created task has no title:', task.id);
  return task;
}

export const updateTask = (id: number, changes: TaskMutationInput): Promise<Task> =>
  demand('errors.api.update_failed', apiClient.put(`/api/tasks/${id}`, changes));

export const updateTaskStatus = (id: number, status: TaskStatus): Promise<Task> => updateTask(id, { status });

export const updateTaskPriority = (id: number, priority: TaskPriority): Promise<Task> =>
  updateTask(id, { priority });

/** Names the next occurrence when one of a repeating task was deleted. */
export async function deleteTask(
  id: number,
  scope?: RecurringDeleteScope | null,
): Promise<{ nextInstanceId: number | null }> {
  const request = apiClient.delete(`/api/tasks/${id}`, scope ? { params: { scope } } : undefined);
  const payload = await ask<{ nextInstanceId?: number | null }>('errors.api.delete_failed', request);
  return { nextInstanceId: payload?.nextInstanceId ?? null };
}

export async function rescheduleTaskToToday(id: number): Promise<Task> {
  const request = apiClient.post(`/api/tasks/${id}/reschedule-to-today`);
  return demandPayload('errors.api.update_failed', request);
}

export const getSubtasks = async (id: number): Promise<Task[]> =>
  (await ask<Task[]>('errors.api.fetch_failed', apiClient.get(`/api/tasks/${id}/subtasks`))) ?? [];

export const createSubtasks = (id: number, subtasks: TaskMutationInput[]): Promise<Task[] | null> =>
  ask('errors.api.create_failed', apiClient.post(`/api/tasks/${id}/subtasks`, { subtasks }));

export const deleteSubtasks = (id: number): Promise<unknown> =>
  ask('errors.api.delete_failed', apiClient.delete(`/api/tasks/${id}/subtasks`));

/** Answers with the checklist in its new order, unless the service says no more than that it has it. */
export async function saveSubtaskOrder(
  id: number,
  orderedIds: number[],
  clientUpdatedAt?: string,
): Promise<Task[]> {
  const request = apiClient.put(`/api/tasks/${id}/subtasks/order`, { orderedIds, clientUpdatedAt });
  const steps = await payloadOf('errors.api.update_failed', request);
  return Array.isArray(steps) ? steps : [];
}

export const batchUpdateSubtasksStatus = (id: number, status: TaskStatus): Promise<unknown> =>
  ask('errors.api.batch_failed', apiClient.put(`/api/tasks/${id}/subtasks/status`, { status }));
