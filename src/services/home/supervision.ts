import type { SupervisedTask, SupervisionConfig } from '@/domain/home/ritual';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';

const PATH = '/api/supervision/config';

/** Which task the assistant watches over, and how often it asks after it. */
export const supervisionConfigService = {
  get: (): Promise<SupervisionConfig> => demandPayload('errors.api.fetch_failed', apiClient.get(PATH)),
  /** Answers the whole settings after the change. */
  update: (changes: Partial<SupervisionConfig>): Promise<SupervisionConfig> =>
    demandPayload('errors.api.update_failed', apiClient.patch(PATH, changes)),
  /** Null while it watches over none. */
  getCurrent: (): Promise<SupervisedTask | null> =>
    payloadOf('errors.api.fetch_failed', apiClient.get(`${PATH}/current`)),
  switchTask: (taskId: number): Promise<unknown> =>
    payloadOf('errors.api.update_failed', apiClient.post(`${PATH}/switch`, { taskId })),
};
