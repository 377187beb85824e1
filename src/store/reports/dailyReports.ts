import { type DailyReport, getDateKey } from '@/domain/reports/dailyReport';
import { reportStore } from './reportStore';

export const useDailyReportStore = reportStore<DailyReport>('daily-report-storage', getDateKey);
