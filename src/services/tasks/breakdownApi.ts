import type { Task } from '@/domain/tasks/task';
import { i18n } from '@/i18n';
import { apiClient } from '@/services/http/apiClient';
import { ask, noted } from './ask';

export type DecomposeMode = 'auto' | 'complex' | 'atomic';

const PATIENCE_MS = 30_000;

/** Has the assistant break a task into steps; they exist on the service once it answers. */
export async function decomposeTask(taskId: number, mode: DecomposeMode = 'auto'): Promise<Task[]> {
  const request = apiClient.post('/api/ai/decompose', { taskId, mode }, { timeout: PATIENCE_MS });
  const subtasks = await ask<Task[]>('errors.api.request_failed', request);
  if (!Array.isArray(subtasks)) throw noted(new Error(i18n.t('errors.api.invalid_response')));
  return subtasks;
}

export const createFocusSession = (session: object): Promise<unknown> =>
  ask('errors.api.save_failed', apiClient.post('/api/focus/sessions', session));
