import type { SleepStageSegment } from '@/domain/health/activity';
import { groupedNumber, hoursAndMinutes } from '@/domain/health/healthFormats';
import { SLEEP_TARGET_MIN, STEP_TARGET } from '@/domain/health/targets';
import type { Translate } from '@/i18n';
import { SLEEP_COLOR, STEP_COLOR } from '../activity/activityColors';

/** What the history can be of. */
export const METRICS = {
  steps: {
    titleKey: 'health.titles.steps_history',
    color: STEP_COLOR,
    target: STEP_TARGET,
    targetLabelKey: 'health.history.target_steps',
    bestLabelKey: 'health.history.best_steps',
    format: (value: number, t: Translate) =>
      t('health.history.steps_value', { value: groupedNumber(Math.round(value)) }),
  },
  sleep: {
    titleKey: 'health.titles.sleep_history',
    color: SLEEP_COLOR,
    target: SLEEP_TARGET_MIN,
    targetLabelKey: 'health.history.target_sleep',
    bestLabelKey: 'health.history.best_sleep',
    format: hoursAndMinutes,
  },
} as const;

export type HistoryMetric = keyof typeof METRICS;

/** In days. */
export const RANGES = [
  { value: 7, labelKey: 'health.history.range_7' },
  { value: 30, labelKey: 'health.history.range_30' },
  { value: 365, labelKey: 'health.history.range_365' },
] as const;

export type HistoryRange = (typeof RANGES)[number]['value'];

/** Wherever a stage of sleep is drawn. */
export const STAGE_COLORS: Record<SleepStageSegment['stage'], string> = {
  deep: '#5E35B1',
  core: '#42A5F5',
  rem: '#66BB6A',
  awake: '#FFB74D',
};
