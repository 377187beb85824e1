import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { DailyReport } from '@/domain/reports/dailyReport';
import { inJournalOrder, type JournalEntry, type JournalPage } from '@/domain/reports/journal';
import type { WeeklyReport } from '@/domain/reports/weeklyReport';
import { dailyReportService } from '@/services/reports/dailyReportService';
import { useDailyReportStore } from '@/store/reports/dailyReports';
import { useWeeklyReportStore } from '@/store/reports/weeklyReports';
import { whenReadBack } from '@/sync/readBack';
import { whileUserStays } from '@/sync/usersWork';

const PAGE = 8;

/** The journal page by page. Until the first one comes, and without the service, it is what the device holds. */
export function useJournal() {
  const held = useHeldEntries();
  const [page, setPage] = useState<JournalPage>();
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const isUnderWay = useRef(false);

  const load = useCallback(async () => {
    setState('loading');
    try {
      setPage(await whileUserStays(askFor(null)));
      setState('ready');
    } catch (error) {
      console.log('[JournalScreen] Failed to load daily reports:', error);
      setState('failed');
    }
  }, []);
  useEffect(() => void load(), [load]);

  async function loadMore() {
    // The list tells more than once that its end is near.
    if (!page?.nextCursor || !page.hasMore || isUnderWay.current) return;
    isUnderWay.current = true;
    setIsLoadingMore(true);
    try {
      const next = await whileUserStays(askFor(page.nextCursor));
      setPage({ ...next, entries: [...page.entries, ...next.entries] });
    } catch (error) {
      // The next time that the end comes near it is tried again.
      console.log('[JournalScreen] Failed to load more daily reports:', error);
    }
    isUnderWay.current = false;
    setIsLoadingMore(false);
  }

  const shown = page?.entries.length ? page.entries : held;
  return { entries: useMemo(() => inJournalOrder(shown), [shown]), state, load, isLoadingMore, loadMore };
}

/** What comes is there for the reports' own screens, too. */
async function askFor(before: string | null): Promise<JournalPage> {
  await whenReadBack(useDailyReportStore, useWeeklyReportStore);
  const page = await whileUserStays(dailyReportService.listJournalEntries({ limit: PAGE, before }));
  const of = (type: JournalEntry['type']) =>
    page.entries.flatMap((entry) => (entry.type === type ? entry.report : []));
  useDailyReportStore.getState().mergeSyncData(of('daily') as DailyReport[], []);
  useWeeklyReportStore.getState().mergeSyncData(of('weekly') as WeeklyReport[], []);
  return page;
}

function useHeldEntries(): JournalEntry[] {
  const days = useDailyReportStore((state) => state.reportContentCache);
  const weeks = useWeeklyReportStore((state) => state.reportContentCache);
  return useMemo(
    () => [
      ...Object.values(days).map(
        ({ report }): JournalEntry => ({ type: 'daily', generatedAt: report.createdAt, report }),
      ),
      ...Object.values(weeks).map(
        ({ report }): JournalEntry => ({ type: 'weekly', generatedAt: report.createdAt, report }),
      ),
    ],
    [days, weeks],
  );
}
