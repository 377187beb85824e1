import { act, renderHook } from '@testing-library/react-native';
import { dailyReportService } from '@/services/reports/dailyReportService';
import { useDailyReport } from './useDailyReport';

jest.mock('@/services/reports/dailyReportService', () => ({ dailyReportService: { getReport: jest.fn() } }));

test('a day without a report says why, the next one is asked for anew, and what came once stays', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  const ask = jest.mocked(dailyReportService.getReport);
  const report = { id: 1, date: '2026-02-11', content: '# Day', createdAt: '2026-02-12T04:00:00Z' };
  let arrive = () => {};
  const late = new Promise<typeof report>((resolve) => {
    arrive = () => resolve(report);
  });
  ask.mockResolvedValueOnce(null).mockReturnValueOnce(late).mockRejectedValue(new Error('502'));

  const { result, rerender } = renderHook(useDailyReport, { initialProps: '2026-02-10' });
  await act(async () => {});
  expect(result.current).toEqual({ report: null, failure: 'daily_report.error_fetch_failed' });
  await act(async () => rerender('2026-02-11'));
  expect(result.current).toEqual({ report: null, failure: null });
  await act(async () => arrive());
  expect(result.current).toEqual({ report, failure: null });

  await act(async () => rerender('2026-02-10'));
  expect(result.current).toEqual({ report: null, failure: 'daily_report.error_network' });
  await act(async () => rerender('2026-02-11'));
  expect(result.current).toEqual({ report, failure: null });
});
