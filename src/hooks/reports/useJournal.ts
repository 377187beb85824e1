import { useCallback, useEffect, useMemo, useState } from 'react';
import { inJournalOrder, type JournalEntry } from '@/domain/reports/journal';
import { useOneAtATime } from '@/hooks/shell/useOneAtATime';
import { dailyReportService } from '@/services/reports/dailyReportService';
import { useDailyReportStore } from '@/store/reports/dailyReports';
import { useWeeklyReportStore } from '@/store/reports/weeklyReports';
import { whenReadBack } from '@/sync/readBack';
import { whileUserStays } from '@/sync/usersWork';

const PAGE = 8;

/**
 * The journal as the device holds it. The service's pages are laid into that, so an answer that comes late takes nothing
 * away from under the reader.
 */
export function useJournal() {
  const held = useHeldEntries();
  const [cursor, setCursor] = useState<string | null>(null);
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [isLoadingMore, begin] = useOneAtATime();

  const load = useCallback(async () => {
    setState('loading');
    try {
      setCursor((await whileUserStays(takeIn(null))).cursor);
      setState('ready');
    } catch (error) {
      console.log('[JournalScreen] Failed to load daily reports:', error);
      setState('failed');
    }
  }, []);
  useEffect(() => void load(), [load]);

  async function loadMore() {
    if (!cursor) return;
    await begin(async () => {
      try {
        let page = await whileUserStays(takeIn(cursor));
        // A list that doesn't grow won't tell of its end again.
        while (page.cursor && !page.isNews) page = await whileUserStays(takeIn(page.cursor));
        setCursor(page.cursor);
      } catch (error) {
        // The next time that the end comes near it is tried again.
        console.log('[JournalScreen] Failed to load more daily reports:', error);
      }
    });
  }

  return { entries: useMemo(() => inJournalOrder(held), [held]), state, load, isLoadingMore, loadMore };
}

/** Lays a page into what the device holds, where the reports' own screens find it, too. */
async function takeIn(before: string | null): Promise<{ cursor: string | null; isNews: boolean }> {
  await whenReadBack(useDailyReportStore, useWeeklyReportStore);
  const { entries, hasMore, nextCursor } = await whileUserStays(
    dailyReportService.listJournalEntries({ limit: PAGE, before }),
  );
  const days = entries.flatMap((entry) => (entry.type === 'daily' ? entry.report : []));
  const weeks = entries.flatMap((entry) => (entry.type === 'weekly' ? entry.report : []));
  const heldBefore = countHeld();
  useDailyReportStore.getState().mergeSyncData(days, []);
  useWeeklyReportStore.getState().mergeSyncData(weeks, []);
  return { cursor: hasMore ? nextCursor : null, isNews: countHeld() > heldBefore };
}

const countHeld = (): number =>
  [useDailyReportStore, useWeeklyReportStore].reduce(
    (sum, store) => sum + Object.keys(store.getState().reportContentCache).length,
    0,
  );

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
