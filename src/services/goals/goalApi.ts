// Nobody calls it yet: it is for a page of figures on all goals, which the local service doesn't count.

import { apiClient } from '@/services/http/apiClient';
import { demandPayload } from '@/services/http/payloadOf';

/** How many goals there are of each status; its shape is the service's. */
export const getGoalStats = (): Promise<object> =>
  demandPayload('errors.stats_load_failed', apiClient.get('/api/goals/stats'));
