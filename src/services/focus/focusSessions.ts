import type { FocusContext, FocusMode } from '@/domain/focus/focusRecords';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload } from '@/services/http/payloadOf';

/** Times are on the service's clock, in ISO 8601. */
export interface FocusStartBody {
  mode: FocusMode;
  /** Names the session until the service has given it an id. */
  startedAt: string;
  plannedDurationSec?: number;
  taskId?: number;
  habitId?: number;
  /** The true time of the start, when the device has learnt since that its clock was wrong. */
  at?: string;
}

export interface FocusStepBody {
  startedAt: string;
  at: string;
  /** How long the session had run by then, which the service can't know of a device that was offline. */
  elapsedSec: number;
}

export interface FocusFinishBody {
  summary?: string;
  sessionId?: number;
  startedAt: string;
  finishedAt: string;
  elapsedSec: number;
}

type Options = Parameters<typeof apiClient.post>[2];
type Answer = Promise<FocusContext>;

export const setCurrentFocusTask = (taskId: number | null): Answer =>
  demandPayload('errors.api.update_failed', apiClient.put('/api/focus/current-task', { taskId }));

export const setCurrentFocusHabit = (habitId: number | null): Answer =>
  demandPayload('errors.api.update_failed', apiClient.put('/api/focus/current-habit', { habitId }));

export const startFocusSession = (body: FocusStartBody, options?: Options): Answer =>
  demandPayload('errors.api.save_failed', apiClient.post('/api/focus/start', body, options));

export const pauseFocusSession = (body: FocusStepBody, options?: Options): Answer =>
  demandPayload('errors.api.save_failed', apiClient.post('/api/focus/pause', body, options));

export const resumeFocusSession = (body: FocusStepBody, options?: Options): Answer =>
  demandPayload('errors.api.update_failed', apiClient.post('/api/focus/resume', body, options));

export const finishFocusSession = (body: FocusFinishBody, options?: Options): Answer =>
  demandPayload('errors.api.save_failed', apiClient.post('/api/focus/finish', body, options));

/** Ends the session without a trace in the history. */
export const resetFocusSession = (): Answer =>
  demandPayload('errors.api.update_failed', apiClient.post('/api/focus/reset'));
