import { useEffect, useState } from 'react';
import type { MessageKey } from '@/i18n';
import { dailyReportService } from '@/services/reports/dailyReportService';
import { useDailyReportStore } from '@/store/reports/dailyReports';
import { whenReadBack } from '@/sync/readBack';
import { whileUserStays } from '@/sync/usersWork';

/**
 * The report on a day, YYYY-MM-DD: at once as the device holds it, then as the service has it now. Without either
 * `failure` says why, and until then both are null.
 */
export function useDailyReport(day: string | null) {
  const report = useDailyReportStore(({ reportContentCache }) => reportContentCache[day ?? '']?.report);
  const [failed, setFailed] = useState<{ day: string; failure: MessageKey }>();
  useEffect(() => {
    if (!day) return;
    let isShown = true;
    void askFor(day).then((failure) => failure && isShown && setFailed({ day, failure }));
    return () => {
      isShown = false;
    };
  }, [day]);
  if (!day) return { report: null, failure: 'daily_report.error_no_date' as const };
  return { report: report ?? null, failure: failed?.day === day && !report ? failed.failure : null };
}

async function askFor(day: string): Promise<MessageKey | null> {
  await whenReadBack(useDailyReportStore);
  try {
    const report = await whileUserStays(dailyReportService.getReport(day));
    if (!report) return 'daily_report.error_fetch_failed';
    useDailyReportStore.getState().saveReportContent(day, report);
    return null;
  } catch (error) {
    console.log('[DailyReportScreen] 加载报告失败:', error);
    return 'daily_report.error_network';
  }
}
