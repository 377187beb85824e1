import type { Task } from '@/domain/tasks/task';
import { i18n } from '@/i18n';
import { apiClient, type RequestOptions } from '@/services/http/apiClient';
import { ask, demand, noted } from './ask';

export type DecomposeMode = 'auto' | 'complex' | 'atomic';

const PATIENCE_MS = 30_000;

/** Has the assistant break a task into steps; they exist on the service once it answers. */
export async function decomposeTask(taskId: number, mode: DecomposeMode = 'auto'): Promise<Task[]> {
  const request = apiClient.post('/api/ai/decompose', { taskId, mode }, { timeout: PATIENCE_MS });
  const subtasks = await ask<Task[]>('errors.api.request_failed', request);
  if (!Array.isArray(subtasks)) throw noted(new Error(i18n.t('errors.api.invalid_response')));
  return subtasks;
}

type BreakdownTask = Pick<Task, 'id' | 'title' | 'description' | 'status'>;

/** A task that was made together with its steps, in their order. */
export interface TaskBreakdownResult {
  parentTask: BreakdownTask;
  subtasks: BreakdownTask[];
  /** A word to begin with; may be empty. */
  coachTip: string;
}

/** Has the assistant make a task and its steps. Asked again under the same request id, it answers those of before. */
export const createAndDecomposeTask = (
  title: string,
  language: string,
  mode: DecomposeMode,
  options: RequestOptions,
): Promise<TaskBreakdownResult> => {
  const body = { title, language, mode };
  return demand(
    'task_breakdown.process_failed',
    apiClient.post('/api/onboarding/decompose-task', body, options),
  );
};

export const createFocusSession = (session: object): Promise<unknown> =>
  ask('errors.api.save_failed', apiClient.post('/api/focus/sessions', session));
