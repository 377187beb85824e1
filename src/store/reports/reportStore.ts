import { clock } from '@/platform/clock';
import { userStore } from '@/store/userStore';

interface Report {
  id: number | string;
}

interface ReportState<R extends Report> {
  /** By day, YYYY-MM-DD; a day that is missing isn't known. */
  reportExistsCache: Record<string, boolean>;
  reportContentCache: Record<string, { report: R; cachedAt: number }>;
  hasHydrated: boolean;
  updateReportExists(day: string, exists: boolean): void;
  /** What the service says of some days. */
  batchUpdateReportExists(exists: Record<string, boolean>): void;
  saveReportContent(day: string, report: R): void;
  getReportContent(day: string): R | null;
  /** Takes in what a pull has brought; what was also deleted meanwhile is gone afterwards. */
  mergeSyncData(updated: R[], deletedIds: R['id'][]): void;
}

/** One kind of the assistant's reports, as far as this device has seen them; `dayOf` says under which day one stands. */
export const reportStore = <R extends Report>(name: string, dayOf: (report: R) => string) =>
  userStore<ReportState<R>>(
    (set, get) => ({
      reportExistsCache: {},
      reportContentCache: {},
      hasHydrated: false,
      updateReportExists: (day, exists) => get().batchUpdateReportExists({ [day]: exists }),
      batchUpdateReportExists: (exists) =>
        set(({ reportExistsCache }) => ({ reportExistsCache: { ...reportExistsCache, ...exists } })),
      saveReportContent: (day, report) =>
        set(({ reportExistsCache, reportContentCache }) => ({
          reportExistsCache: { ...reportExistsCache, [day]: true },
          reportContentCache: { ...reportContentCache, [day]: { report, cachedAt: clock.now() } },
        })),
      getReportContent: (day) => get().reportContentCache[day]?.report ?? null,
      mergeSyncData: (updated, deletedIds) =>
        set((state) => {
          const reportExistsCache = { ...state.reportExistsCache };
          const reportContentCache = { ...state.reportContentCache };
          for (const report of updated) {
            const day = dayOf(report);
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
    { name, fields: ['reportExistsCache', 'reportContentCache'] },
  );
