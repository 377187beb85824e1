import { act, renderHook } from '@testing-library/react-native';
import { weeklyReportService } from '@/services/reports/weeklyReportService';
import { useWeeklyReportStore } from '@/store/reports/weeklyReports';
import { useLastWeeklyReport } from './useLastWeeklyReport';

jest.mock('@/services/reports/weeklyReportService', () => ({
  weeklyReportService: { getCurrentReport: jest.fn() },
}));

test('a report stands under the week that it names, also when last week is another one here', async () => {
  const report = { id: 1, weekStart: '2020-02-03T00:00:00Z', createdAt: '2020-02-10T07:30:00Z' };
  jest.mocked(weeklyReportService.getCurrentReport).mockResolvedValue(report);
  useWeeklyReportStore.setState({ hasHydrated: true });
  const { result } = renderHook(useLastWeeklyReport);
  await act(async () => {});
  expect(result.current).toEqual({ report, week: '2020-02-03', isLoading: false });
  expect(Object.keys(useWeeklyReportStore.getState().reportContentCache)).toEqual(['2020-02-03']);
});
