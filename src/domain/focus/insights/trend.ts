/** The last period beside the mean of those before it that had something. */
export interface TrendInfo {
  trend: 'up' | 'down' | 'stable';
  /** Of the baseline, without a sign. */
  percentage: number;
  baseline: number;
  current: number;
  change: number;
  /** How many periods the baseline is made of. */
  baselineCount: number;
}

interface Averaged {
  average: number;
  daysWithData: number;
}

/** So small a difference, in percent, is none. */
const STABLE_UP_TO = 5;

/** The oldest period first. */
export function calculateTrendInfo(periods: readonly Averaged[]): TrendInfo {
  const earlier = periods.slice(0, -1).filter(({ daysWithData }) => daysWithData > 0);
  const current = periods.length > 1 ? (periods.at(-1)?.average ?? 0) : 0;
  const baselineCount = earlier.length;
  if (baselineCount === 0) {
    return {
      trend: 'stable',
      percentage: 0,
      baseline: 0,
      current: toHundredths(current),
      change: 0,
      baselineCount,
    };
  }
  const baseline = earlier.reduce((sum, { average }) => sum + average, 0) / baselineCount;
  const change = current - baseline;
  const percentage = baseline === 0 ? 0 : Math.round(Math.abs(change / baseline) * 100);
  const direction = change > 0 ? 'up' : 'down';
  return {
    trend: percentage > STABLE_UP_TO ? direction : 'stable',
    percentage,
    baseline: toHundredths(baseline),
    current: toHundredths(current),
    change: toHundredths(change),
    baselineCount,
  };
}

/** Halves go up, also below zero. */
export const toHundredths = (value: number): number => Math.round(value * 100) / 100;
