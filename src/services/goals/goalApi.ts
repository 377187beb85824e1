import { apiClient } from '@/services/http/apiClient';
import { demandPayload } from '@/services/http/payloadOf';

/** How many goals there are of each status; its shape is the service's. */
export const getGoalStats = (): Promise<object> =>
  demandPayload('errors.stats_load_failed', apiClient.get('/api/goals/stats'));
