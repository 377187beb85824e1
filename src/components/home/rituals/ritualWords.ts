import type { CheckinConfig, RitualInput } from '@/domain/home/ritual';
import { dynamicKey, type Translate } from '@/i18n';

const EVERY_DAY = 7;

/** "Mon Wed Fri · 07:30 / 22:00" */
export function formatRitualSchedule(
  t: Translate,
  { times, weekdays }: Pick<RitualInput, 'times' | 'weekdays'>,
): string {
  const joined = times.join(' / ');
  if (weekdays.length === 0 || weekdays.length === EVERY_DAY) {
    return t('rituals.schedule_every_day', { times: joined });
  }
  const days = weekdays.map((day) => shortWeekday(t, day)).join(' ');
  return t('rituals.schedule_weekdays', { days, times: joined });
}

/** 1 is Monday. */
export const shortWeekday = (t: Translate, day: number): string =>
  t(dynamicKey('rituals', `weekday_short_${day}`));

/** "Every 2 days at 9:00 / 21:00" */
export function formatCheckinSummary(t: Translate, config: CheckinConfig): string {
  const times = config.hours.map((hour) => `${hour}:00`).join(' / ');
  if (config.frequency === 'every_x_days') {
    return t('rituals.checkin.summary_every_x_days', { days: String(config.frequencyDays ?? 2), times });
  }
  if (config.frequency === 'weekly') return t('rituals.checkin.summary_weekly', { times });
  return t('rituals.checkin.summary_daily', { times });
}
