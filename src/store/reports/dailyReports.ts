import type { DailyReport } from '@/domain/reports/dailyReport';
import { clock } from '@/platform/clock';
import { userStore } from '@/store/userStore';

interface DailyReportState {
  /** By day, YYYY-MM-DD; a day that is missing isn't known. */
  reportExistsCache: Record<string, boolean>;
  reportContentCache: Record<string, { report: DailyReport; cachedAt: number }>;
  hasHydrated: boolean;
  /** What the service says of some days. */
  batchUpdateReportExists(exists: Record<string, boolean>): void;
  /** Takes in what a pull has brought; what was also deleted meanwhile is gone afterwards. */
  mergeSyncData(updated: DailyReport[], deletedIds: DailyReport['id'][]): void;
}

/** The assistant's reports on the user's days, as far as this device has seen them. */
export const useDailyReportStore = userStore<DailyReportState>(
  (set) => ({
    reportExistsCache: {},
    reportContentCache: {},
    hasHydrated: false,
    batchUpdateReportExists: (exists) =>
      set(({ reportExistsCache }) => ({ reportExistsCache: { ...reportExistsCache, ...exists } })),
    mergeSyncData: (updated, deletedIds) =>
      set((state) => {
        const reportExistsCache = { ...state.reportExistsCache };
        const reportContentCache = { ...state.reportContentCache };
        for (const report of updated) {
          const [day = ''] = report.date.split('T');
          reportExistsCache[day] = true;
          reportContentCache[day] = { report, cachedAt: clock.now() };
        }
        for (const id of deletedIds) {
          const day = Object.keys(reportContentCache).find(
            (key) => reportContentCache[key]?.report.id === id,
          );
          if (!day) continue;
          reportExistsCache[day] = false;
          delete reportContentCache[day];
        }
        return { reportExistsCache, reportContentCache };
      }),
  }),
  { name: 'daily-report-storage', fields: ['reportExistsCache', 'reportContentCache'] },
);
