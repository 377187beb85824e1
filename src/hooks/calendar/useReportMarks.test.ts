import { act, renderHook } from '@testing-library/react-native';
import { dailyReportService } from '@/services/reports/dailyReportService';
import { useReportMarks } from './useReportMarks';

jest.mock('@/services/reports/dailyReportService', () => ({
  dailyReportService: { checkReportsExistBatch: jest.fn() },
}));

test('each month is asked for once, and what is known stays without the service', async () => {
  const ask = jest.mocked(dailyReportService.checkReportsExistBatch);
  ask.mockImplementation(async (days) => Object.fromEntries(days.map((day) => [day, day === '2026-03-04'])));
  const { result, rerender } = renderHook((month: string) => useReportMarks(month), {
    initialProps: '2026-03-05',
  });
  await act(async () => {});
  expect(result.current.marks['2026-03-04']).toBe(true);
  ask.mockRejectedValue(new Error('No network'));
  await act(async () => rerender('2026-03-01'));
  expect(ask).toHaveBeenCalledTimes(1);
  await act(async () => rerender('2026-04-01'));
  expect(ask).toHaveBeenCalledTimes(2);
  expect(result.current.marks['2026-03-04']).toBe(true);
});
