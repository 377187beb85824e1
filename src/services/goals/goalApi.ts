import type { Goal, GoalChanges, GoalInput } from '@/domain/goals/goal';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload } from '@/services/http/payloadOf';
import { recordApi } from '@/services/http/recordApi';

export const goalApi = recordApi<Goal, GoalInput, GoalChanges>('/api/goals');

/** How many goals there are of each status; its shape is the service's. */
export const getGoalStats = (): Promise<object> =>
  demandPayload('errors.stats_load_failed', apiClient.get('/api/goals/stats'));
