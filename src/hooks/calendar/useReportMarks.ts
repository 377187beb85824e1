import { useCallback, useEffect } from 'react';
import { getCalendarDisplayDates } from '@/domain/calendar/months';
import { dailyReportService } from '@/services/reports/dailyReportService';
import { useDailyReportStore } from '@/store/reports/dailyReports';
import { whileUserStays } from '@/sync/usersWork';

/** The days with a report of the assistant. Each month that is shown is asked for; what is known stays without the service. */
export function useReportMarks(month: string) {
  const marks = useDailyReportStore((state) => state.reportExistsCache);
  const shown = month.slice(0, 7);
  const refreshMarks = useCallback(async () => {
    try {
      const exists = await whileUserStays(
        dailyReportService.checkReportsExistBatch(getCalendarDisplayDates(shown)),
      );
      useDailyReportStore.getState().batchUpdateReportExists(exists);
    } catch (error) {
      console.log('[Calendar] Could not ask for the days with a report:', error);
    }
  }, [shown]);
  useEffect(() => void refreshMarks(), [refreshMarks]);
  return { marks, refreshMarks };
}
