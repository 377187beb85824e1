import { useDailyReportStore } from './dailyReports';
import { useWeeklyReportStore } from './weeklyReports';

const report = (id: number, date: string) => ({ id, date, content: '', createdAt: '' });

test('a pull brings reports by their day, and takes away what was deleted since', () => {
  const { mergeSyncData } = useDailyReportStore.getState();
  mergeSyncData([report(1, '2025-03-05T00:00:00.000Z'), report(2, '2025-03-06')], []);
  mergeSyncData([report(3, '2025-03-07')], [3, 1, 99]);
  const { reportExistsCache, reportContentCache } = useDailyReportStore.getState();
  expect(reportExistsCache).toEqual({ '2025-03-05': false, '2025-03-06': true, '2025-03-07': false });
  expect(Object.keys(reportContentCache)).toEqual(['2025-03-06']);
});

test('a week that lost its report still has what the device knows of it', () => {
  const { mergeSyncData, updateReportExists, saveReportContent, getReportContent } =
    useWeeklyReportStore.getState();
  const week = { id: 1, weekStart: '2025-03-03T00:00:00Z', createdAt: '' };
  mergeSyncData([week], []);
  updateReportExists('2025-03-03', false);
  expect(getReportContent('2025-03-03')).toBe(week);
  expect(useWeeklyReportStore.getState().reportExistsCache).toEqual({ '2025-03-03': false });
  saveReportContent('2025-03-03', week);
  expect(useWeeklyReportStore.getState().reportExistsCache).toEqual({ '2025-03-03': true });
  expect(getReportContent('2025-03-10')).toBeNull();
});
