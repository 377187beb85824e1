import { act, renderHook } from '@testing-library/react-native';
import type { JournalEntry } from '@/domain/reports/journal';
import { dailyReportService } from '@/services/reports/dailyReportService';
import { useDailyReportStore } from '@/store/reports/dailyReports';
import { useJournal } from './useJournal';

jest.mock('@/services/reports/dailyReportService', () => ({
  dailyReportService: { listJournalEntries: jest.fn() },
}));

const report = (id: number) => ({
  id,
  date: `2026-02-0${id}`,
  content: '',
  createdAt: `2026-02-0${id}T23:00:00Z`,
});
const entry = (id: number): JournalEntry => ({
  type: 'daily',
  generatedAt: report(id).createdAt,
  report: report(id),
});

test('a late first page takes no older report away, and the end of the list brings those that are missing', async () => {
  const ask = jest.mocked(dailyReportService.listJournalEntries);
  const pages: Record<string, number[]> = { '': [9, 8], '8': [7, 6], '6': [5, 4], '4': [3] };
  ask.mockImplementation(async ({ before }) => {
    const ids = pages[before ?? ''] ?? [];
    const hasMore = ids.length === 2;
    return { entries: ids.map(entry), hasMore, nextCursor: hasMore ? `${ids[1]}` : null };
  });
  useDailyReportStore.getState().mergeSyncData([8, 7, 6].map(report), []);
  const { result } = renderHook(() => useJournal());
  const shown = () => result.current.entries.map(({ report: { id } }) => id);
  expect(shown()).toEqual([8, 7, 6]);
  await act(async () => {});
  expect(shown()).toEqual([9, 8, 7, 6]);
  jest.spyOn(console, 'log').mockReturnValue();
  // A page that failed is asked for again.
  ask.mockRejectedValueOnce(new Error('502'));
  await act(() => result.current.loadMore());
  await act(() => result.current.loadMore());
  expect(shown()).toEqual([9, 8, 7, 6, 5, 4]);
  await act(() => result.current.loadMore());
  expect(shown()).toEqual([9, 8, 7, 6, 5, 4, 3]);
});
