import type { TaskStatsSummary } from '@/domain/tasks/taskStats';
import { clock } from '@/platform/clock';
import { appStorage } from '@/platform/storage';

/** Completed tasks by day, YYYY-MM-DD; a day without any may be absent. */
export type TaskHeatmap = Record<string, number>;

const STATS = 'task_stats_cache';
const HEATMAP = 'heatmap_cache';

/** The last task figures that the service gave; nothing here fails. */
export const statsStorage = {
  saveTaskStatsCache: (summary: TaskStatsSummary): Promise<void> => save(STATS, summary),

  async getTaskStatsCache(): Promise<TaskStatsSummary | null> {
    const stored = await read<TaskStatsSummary & { timestamp: number }>(STATS);
    if (!stored) return null;
    const { timestamp: _, ...summary } = stored;
    return summary;
  },

  clearStatsCache: (): Promise<void> => attempt(() => appStorage.removeItem(STATS)),

  saveHeatmapCache: (data: TaskHeatmap): Promise<void> => save(HEATMAP, { data }),

  getHeatmapCache: async (): Promise<TaskHeatmap | null> =>
    (await read<{ data?: TaskHeatmap }>(HEATMAP))?.data ?? null,
};

const save = (key: string, record: object) =>
  attempt(() => appStorage.setItem(key, JSON.stringify({ ...record, timestamp: clock.now() })));

async function read<T>(key: string): Promise<T | null> {
  try {
    return JSON.parse((await appStorage.getItem(key)) ?? 'null') as T | null;
  } catch {
    return null;
  }
}

async function attempt(work: () => Promise<void>): Promise<void> {
  try {
    await work();
  } catch (error) {
    console.log('[TaskService] Figures not stored:', error);
  }
}
