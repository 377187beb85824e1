import type { ActivityDaySummary, SleepStageSegment } from './activity';
import { avgClock } from './activityHistory';

export interface SleepStageSummary {
  /** How many nights have stages. */
  nights: number;
  /** The average minutes of such a night. */
  byStage: Record<SleepStageSegment['stage'], number>;
  asleepAvg: number;
  /** HH:mm, of every night whose times are known. */
  bedtime: string | null;
  wake: string | null;
}

export const hasStages = ({ sleepDeepMinutes, sleepMinutes }: ActivityDaySummary): boolean =>
  !!sleepDeepMinutes && !!sleepMinutes;

/** Null when no night has stages. */
export function sleepStageSummary(rows: readonly ActivityDaySummary[]): SleepStageSummary | null {
  const staged = rows.filter(hasStages);
  if (staged.length === 0) return null;
  const mean = (read: (row: ActivityDaySummary) => number | null | undefined) =>
    staged.reduce((sum, row) => sum + (read(row) ?? 0), 0) / staged.length;
  const byStage = {
    deep: mean((row) => row.sleepDeepMinutes),
    core: mean((row) => row.sleepCoreMinutes),
    rem: mean((row) => row.sleepRemMinutes),
    awake: mean((row) => row.sleepAwakeMinutes),
  };
  return {
    nights: staged.length,
    byStage,
    asleepAvg: byStage.deep + byStage.core + byStage.rem,
    bedtime: avgClock(rows.flatMap(({ sleepStart }) => sleepStart ?? [])),
    wake: avgClock(rows.flatMap(({ sleepEnd }) => sleepEnd ?? [])),
  };
}
