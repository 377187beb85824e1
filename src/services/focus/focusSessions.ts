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

interface FocusStepBody {
  startedAt: string;
  at: string;
  /** How long the session had run by then, which the service can't know of a device that was offline. */
  elapsedSec: number;
}

interface FocusFinishBody {
  summary?: string;
  sessionId?: number;
  startedAt: string;
  finishedAt: string;
  /** The last step that the device knew of. Without it the session is over in any case. */
  lastStateChangeAt?: string;
  elapsedSec: number;
}

type Options = Parameters<typeof apiClient.post>[2];
type Answer = Promise<FocusContext>;

/** With a start, only that session changes its target: another one may run by the time this arrives. */
type ChoiceOptions = Options & { startedAt?: string };

export const setCurrentFocusTask = (taskId: number | null, options: ChoiceOptions = {}): Answer =>
  choose('/api/focus/current-task', { taskId }, options);

export const setCurrentFocusHabit = (habitId: number | null, options: ChoiceOptions = {}): Answer =>
  choose('/api/focus/current-habit', { habitId }, options);

const choose = (path: string, choice: object, { startedAt, ...options }: ChoiceOptions): Answer =>
  demandPayload('errors.api.update_failed', apiClient.put(path, { ...choice, startedAt }, options));

export const startFocusSession = (body: FocusStartBody, options?: Options): Answer =>
  demandPayload('errors.api.save_failed', apiClient.post('/api/focus/start', body, options));

export const pauseFocusSession = (body: FocusStepBody, options?: Options): Answer =>
  demandPayload('errors.api.save_failed', apiClient.post('/api/focus/pause', body, options));

export const resumeFocusSession = (body: FocusStepBody, options?: Options): Answer =>
  demandPayload('errors.api.update_failed', apiClient.post('/api/focus/resume', body, options));

/** A countdown that was paused elsewhere meanwhile isn't over: the answer tells how it stands. */
export const finishFocusSession = (body: FocusFinishBody, options?: Options): Answer =>
  demandPayload('errors.api.save_failed', apiClient.post('/api/focus/finish', body, options));

/** Ends that session without a trace in the history; one that another device has begun since goes on. */
export const resetFocusSession = (startedAt?: string): Answer =>
  demandPayload('errors.api.update_failed', apiClient.post('/api/focus/reset', { startedAt }));
