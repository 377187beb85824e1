import { useEffect, useState } from 'react';
import { addDaysToKey, mondayOf } from '@/domain/calendar/dateKeys';
import { getWeekStartKey } from '@/domain/reports/weeklyReport';
import { useToday } from '@/hooks/calendar/useToday';
import { weeklyReportService } from '@/services/reports/weeklyReportService';
import { useWeeklyReportStore } from '@/store/reports/weeklyReports';
import { usersWork } from '@/sync/usersWork';

/** What the assistant wrote about the week before this one. Null when there is nothing, or nobody can be asked. */
export function useLastWeeklyReport() {
  const today = useToday();
  const hasHydrated = useWeeklyReportStore((state) => state.hasHydrated);
  /** By the profile's zone the last week may be another one than here; the report says which. */
  const [served, setServed] = useState<{ today: string; week: string | null } | null>(null);
  const answer = served?.today === today ? served : null;
  const week = answer?.week ?? addDaysToKey(mondayOf(today), -7);
  const report = useWeeklyReportStore((state) => state.reportContentCache[week]?.report ?? null);
  const isWanted = hasHydrated && !report && !answer;

  useEffect(() => {
    if (!isWanted) return;
    const isStillThere = usersWork();
    weeklyReportService
      .getCurrentReport(1)
      .catch(() => null)
      .then((found) => {
        if (!isStillThere()) return;
        if (found) useWeeklyReportStore.getState().saveReportContent(getWeekStartKey(found), found);
        setServed({ today, week: found && getWeekStartKey(found) });
      });
  }, [isWanted, today]);

  return { report, week, isLoading: !report && !answer };
}
