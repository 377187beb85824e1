import { percentOf, type TaskStatsSummary } from '@/domain/tasks/taskStats';
import { i18n } from '@/i18n';
import { apiClient } from '@/services/http/apiClient';
import { ask, demand } from './ask';
import { statsStorage, type TaskHeatmap } from './statsStorage';

const STATS = '/api/tasks/stats';

/** The service's figures, or the last ones that it gave while it can't be asked. */
export async function getTaskStats(): Promise<TaskStatsSummary> {
  try {
    const request = apiClient.get(`${STATS}/summary`);
    const { stats } = await demand<{ stats?: TaskStatsSummary }>('errors.api.fetch_failed', request);
    if (!stats) throw new Error(i18n.t('errors.api.fetch_failed'));
    const summary = summaryOf(stats);
    void statsStorage.saveTaskStatsCache(summary);
    return summary;
  } catch (error) {
    const last = await statsStorage.getTaskStatsCache();
    if (last) return last;
    throw new Error(wordsOf(error));
  }
}

export const getWeeklyTaskStats = (): Promise<unknown> =>
  ask('errors.api.fetch_failed', apiClient.get(`${STATS}/weekly`));

export const getHeatmapData = async (): Promise<TaskHeatmap> =>
  (await ask<TaskHeatmap>('errors.api.fetch_failed', apiClient.get(`${STATS}/heatmap`))) ?? {};

export const getCategoryDistribution = (): Promise<unknown> =>
  ask('errors.api.fetch_failed', apiClient.get(`${STATS}/category-distribution`));

export const getTaskCompletionTrend = (granularity = 'week', count?: number): Promise<unknown> =>
  demand(
    'errors.api.fetch_failed',
    apiClient.get(`${STATS}/completion-trend`, { params: { granularity, count } }),
  );

function summaryOf(stats: TaskStatsSummary): TaskStatsSummary {
  const { total, completed, pending, inProgress, cancelled } = stats;
  const { thisWeekCompleted, thisWeekTotal, todayTasksCount } = stats;
  const completionRate = percentOf(completed, total);
  const ofPeriods = { thisWeekCompleted, thisWeekTotal, todayTasksCount };
  return { total, completed, pending, inProgress, cancelled, completionRate, ...ofPeriods };
}

/** What the service says of the failure, else what the failure says of itself. */
function wordsOf(error: unknown): string {
  const { response, message } = error as {
    response?: { data?: { error?: string; message?: string } };
    message?: string;
  };
  return response?.data?.error || response?.data?.message || message || i18n.t('errors.api.fetch_failed');
}
