import type { DailyReport } from '@/domain/reports/dailyReport';
import { useDailyReportStore } from '@/store/reports/dailyReports';
import { whenReadBack } from '@/sync/readBack';

export async function mergeDailyReports(updated: DailyReport[], deletedIds: DailyReport['id'][]) {
  await whenReadBack(useDailyReportStore);
  useDailyReportStore.getState().mergeSyncData(updated, deletedIds);
}
