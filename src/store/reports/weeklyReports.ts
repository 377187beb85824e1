import { getWeekStartKey, type WeeklyReport } from '@/domain/reports/weeklyReport';
import { reportStore } from './reportStore';

/** By their Mondays. */
export const useWeeklyReportStore = reportStore<WeeklyReport>('weekly-report-storage', getWeekStartKey);
