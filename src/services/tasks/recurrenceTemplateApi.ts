import type { Task, TaskMutationInput, TaskStatus } from '@/domain/tasks/task';
import { apiClient } from '@/services/http/apiClient';
import { ask, demand } from './ask';
import { updateTaskStatus } from './taskApi';

/** An item of a template's checklist; one without an id is new. */
export interface TemplateChecklistItem {
  id?: number;
  title: string;
  description?: string | null;
}

const TEMPLATES = '/api/tasks/templates/recurrence';
const subtasksPath = (id: number, subtaskId?: number) =>
  [TEMPLATES, id, 'subtasks', subtaskId].filter((part) => part !== undefined).join('/');

export async function getRecurrenceTemplates(archived: boolean | 'all' = false): Promise<Task[]> {
  const request = apiClient.get(TEMPLATES, { params: { archived: String(archived) } });
  return (await demand<{ tasks: Task[] }>('errors.api.fetch_failed', request)).tasks;
}

/** Archived templates make no further occurrences. */
export const archiveRecurrenceTemplate = (id: number): Promise<Task> => updateTaskStatus(id, 'COMPLETED');
export const unarchiveRecurrenceTemplate = (id: number): Promise<Task> => updateTaskStatus(id, 'PENDING');

export const getRecurringTemplateSubtasks = async (id: number): Promise<Task[]> =>
  (await ask<Task[]>('errors.api.fetch_failed', apiClient.get(subtasksPath(id)))) ?? [];

/** Replaces the whole checklist, in the given order. */
export const saveRecurringTemplateSubtaskChecklist = (
  id: number,
  subtasks: TemplateChecklistItem[],
): Promise<Task[]> => demand('errors.api.update_failed', apiClient.put(subtasksPath(id), { subtasks }));

export const updateRecurringTemplateSubtask = (
  id: number,
  subtaskId: number,
  changes: Pick<TaskMutationInput, 'title' | 'description' | 'priority' | 'status'>,
): Promise<Task> => demand('errors.api.update_failed', apiClient.put(subtasksPath(id, subtaskId), changes));

export const updateRecurringTemplateSubtaskStatus = (
  id: number,
  subtaskId: number,
  status: TaskStatus,
): Promise<Task> =>
  demand('errors.api.update_failed', apiClient.put(`${subtasksPath(id, subtaskId)}/status`, { status }));

export async function deleteRecurringTemplateSubtask(id: number, subtaskId: number): Promise<void> {
  await ask('errors.api.delete_failed', apiClient.delete(subtasksPath(id, subtaskId)));
}

export const clearRecurringTemplateSubtasks = (id: number): Promise<unknown> =>
  demand('errors.api.delete_failed', apiClient.delete(subtasksPath(id)));
