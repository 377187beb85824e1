import { useCallback, useEffect, useState } from 'react';
import { addDaysToKey } from '@/domain/calendar/dateKeys';
import { i18n } from '@/i18n';
import { failureText } from '@/services/failureText';
import { weeklyReportService } from '@/services/reports/weeklyReportService';
import { useWeeklyReportStore } from '@/store/reports/weeklyReports';
import { whenReadBack } from '@/sync/readBack';
import { whileUserStays } from '@/sync/usersWork';

interface Answer {
  /** The service has none, or could not be asked. */
  state: 'none' | 'failed';
  /** Why none could be written. */
  problem?: string;
}

/** The report on the week that begins on that Monday: at once as the device holds it, then as the service has it now. */
export function useWeeklyReport(monday: string) {
  const report = useWeeklyReportStore(({ reportExistsCache, reportContentCache }) =>
    reportExistsCache[monday] === false ? undefined : reportContentCache[monday]?.report,
  );
  const [answers, setAnswers] = useState<Record<string, Answer | undefined>>({});
  const [isGenerating, setIsGenerating] = useState(false);

  const load = useCallback(async () => {
    const keep = (answer?: Answer) => setAnswers((all) => ({ ...all, [monday]: answer }));
    keep();
    keep({ state: await askFor(monday) });
  }, [monday]);
  useEffect(() => void load(), [load]);

  async function generate() {
    setIsGenerating(true);
    const answer: Answer = { state: 'none', problem: await write(monday) };
    setAnswers((all) => ({ ...all, [monday]: answer }));
    setIsGenerating(false);
  }

  return {
    report,
    state: answers[monday]?.state ?? ('loading' as const),
    problem: answers[monday]?.problem,
    isGenerating,
    load,
    generate,
  };
}

/** Only the service's own word that there is none takes a week's report from the device. */
async function askFor(monday: string): Promise<Answer['state']> {
  await whenReadBack(useWeeklyReportStore);
  const { saveReportContent, updateReportExists } = useWeeklyReportStore.getState();
  try {
    const report = await whileUserStays(weeklyReportService.getReport(monday));
    if (report) saveReportContent(monday, report);
    else updateReportExists(monday, false);
    return 'none';
  } catch (error) {
    console.log('[WeeklyReport] Load error:', error);
    return 'failed';
  }
}

/** Has the report written, and answers why that was not possible. */
async function write(monday: string): Promise<string | undefined> {
  const { saveReportContent, updateReportExists } = useWeeklyReportStore.getState();
  try {
    const sunday = addDaysToKey(monday, 6);
    const report = await whileUserStays(weeklyReportService.generateReport(monday, sunday));
    if (report) {
      saveReportContent(monday, report);
      return undefined;
    }
    updateReportExists(monday, false);
    return i18n.t('weekly_report.error.no_activity');
  } catch (error) {
    console.log('[WeeklyReport] Generate error:', error);
    return failureText(error) || i18n.t('weekly_report.error.generate_failed');
  }
}
