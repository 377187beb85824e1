import { act, renderHook } from '@testing-library/react-native';
import { weeklyReportService } from '@/services/reports/weeklyReportService';
import { useWeeklyReportStore } from '@/store/reports/weeklyReports';
import { useWeeklyReport } from './useWeeklyReport';

jest.mock('@/services/reports/weeklyReportService', () => ({
  weeklyReportService: { getReport: jest.fn() },
}));

const report = { id: 1, weekStart: '2026-02-09', createdAt: '2026-02-16T07:30:00Z' };

test('only the word of the service takes a report from the screen, not its trouble', async () => {
  const ask = jest.mocked(weeklyReportService.getReport);
  useWeeklyReportStore.getState().saveReportContent('2026-02-09', report);
  ask.mockRejectedValueOnce(new Error('502'));
  const { result } = renderHook(() => useWeeklyReport('2026-02-09'));
  await act(async () => {});
  expect(result.current.report).toBe(report);
  expect(useWeeklyReportStore.getState().reportExistsCache['2026-02-09']).toBe(true);

  ask.mockResolvedValueOnce(null);
  await act(() => result.current.load());
  expect([result.current.report, result.current.state]).toEqual([undefined, 'none']);
});
