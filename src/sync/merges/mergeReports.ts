import { useDailyReportStore } from '@/store/reports/dailyReports';
import { useWeeklyReportStore } from '@/store/reports/weeklyReports';
import { whenReadBack } from '@/sync/readBack';
import type { MergeChanges } from '../mergeChanges';

export const mergeDailyReports: MergeChanges = async (updated, deletedIds) => {
  await whenReadBack(useDailyReportStore);
  useDailyReportStore.getState().mergeSyncData(updated, deletedIds);
};

export const mergeWeeklyReports: MergeChanges = async (updated, deletedIds) => {
  await whenReadBack(useWeeklyReportStore);
  useWeeklyReportStore.getState().mergeSyncData(updated, deletedIds);
};
