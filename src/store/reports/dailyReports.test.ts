import { useDailyReportStore } from './dailyReports';

const report = (id: number, date: string) => ({ id, date, content: '', createdAt: '' });

test('a pull brings reports by their day, and takes away what was deleted since', () => {
  const { mergeSyncData } = useDailyReportStore.getState();
  mergeSyncData([report(1, '2025-03-05T00:00:00.000Z'), report(2, '2025-03-06')], []);
  mergeSyncData([report(3, '2025-03-07')], [3, 1, 99]);
  const { reportExistsCache, reportContentCache } = useDailyReportStore.getState();
  expect(reportExistsCache).toEqual({ '2025-03-05': false, '2025-03-06': true, '2025-03-07': false });
  expect(Object.keys(reportContentCache)).toEqual(['2025-03-06']);
});
