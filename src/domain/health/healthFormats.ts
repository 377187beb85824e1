import { formatNumericDay } from '@/domain/time/dateTexts';
import { formatMinutes, readDate, twoDigits } from '@/domain/time/wallTime';
import type { Translate } from '@/i18n';

/** The device's clock at a moment, HH:mm. */
export function hmFromISO(time: string | number): string {
  const date = new Date(time);
  return formatMinutes(date.getHours() * 60 + date.getMinutes());
}

/** 7h05m; a dash for none. */
export const formatSleep = (minutes: number | null | undefined): string =>
  minutes ? hoursAndMinutes(minutes) : '--';

/** The same where 0 is a figure: 0h00m. */
export function hoursAndMinutes(minutes: number): string {
  const whole = Math.round(minutes);
  return `${Math.floor(whole / 60)}h${twoDigits(whole % 60)}m`;
}

/** The same, without hours where there are none: 45m. */
export const formatStageMin = (minutes: number): string =>
  minutes < 60 ? `${Math.round(minutes)}m` : hoursAndMinutes(minutes);

/** Grouped as the device writes numbers, whatever the app's language. */
export const groupedNumber = (value: number): string => value.toLocaleString();

/** For where there is little room: in thousands from ten thousand on. */
export const shortCount = (value: number): string =>
  value < 10_000 ? groupedNumber(value) : `${Math.round(value / 1000)}k`;

/** One decimal at most. */
export const fmt1 = (value: number): string => String(Math.round(value * 10) / 10);

/** Litres, always with one decimal. */
export const formatLiters = (ml: number): string => (ml / 1000).toFixed(1);

export function formatDuration(seconds: number, t: Translate): string {
  const minutes = Math.round(seconds / 60);
  const [h, m] = [Math.floor(minutes / 60), minutes % 60];
  if (h === 0) return t('health.duration.minutes', { min: m });
  return m > 0 ? t('health.duration.hours_minutes', { h, m }) : t('health.duration.hours', { h });
}

export const formatKm = (meters: number): string =>
  meters < 1000 ? `${meters} m` : `${(Math.round(meters / 100) / 10).toFixed(1)} km`;

/** "Today", or month and day. */
export const shortDate = (day: string, today: string, t: Translate, locale: string): string =>
  day === today ? t('health.today') : formatNumericDay(readDate(day), locale);
