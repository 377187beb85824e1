import { apiClient } from '@/services/http/apiClient';
import { payloadOf } from '@/services/http/payloadOf';

/** On which of the days the user has a report. */
export async function checkReportsExistBatch(dates: string[]): Promise<Record<string, boolean>> {
  const reply = apiClient.post('/api/daily-reports/batch/exists', { dates });
  const found = await payloadOf<{ reports: Record<string, boolean> }>('errors.api.batch_failed', reply);
  return found?.reports ?? {};
}
