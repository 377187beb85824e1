import type { DailyReport } from '@/domain/reports/dailyReport';
import type { JournalPage } from '@/domain/reports/journal';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';
import { reportOrNull } from './reportOrNull';

const PATH = '/api/daily-reports';

/** Days are YYYY-MM-DD. */
export const dailyReportService = {
  getReport: (date: string) => reportOrNull<DailyReport>(apiClient.get(`${PATH}/${date}`)),

  /** Writes the day's report, with `force` also in place of one that exists. */
  async generateReport(date: string, force = false): Promise<DailyReport | null> {
    const reply = apiClient.post(`${PATH}/${date}/generate${force ? '?force=true' : ''}`);
    const made = await payloadOf<{ report?: DailyReport }>('errors.calendar.generate_failed', reply);
    return made?.report ?? null;
  },

  /** Reports of both kinds, the newest first; `before` is the cursor of the page before. */
  listJournalEntries: ({ limit, before }: { limit: number; before?: string | null }): Promise<JournalPage> =>
    demandPayload(
      'journal.error_load_failed',
      apiClient.get(`${PATH}/journal`, { params: { limit, before: before || undefined } }),
    ),

  /** On which of the days the user has a report. */
  async checkReportsExistBatch(dates: string[]): Promise<Record<string, boolean>> {
    const reply = apiClient.post(`${PATH}/batch/exists`, { dates });
    const found = await payloadOf<{ reports: Record<string, boolean> }>('errors.api.batch_failed', reply);
    return found?.reports ?? {};
  },
};
