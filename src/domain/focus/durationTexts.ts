import type { Translate } from '@/i18n';

/** "1h 5m", "1m 35s", "0s". */
export function formatFocusDuration(seconds: number): string {
  const minutes = Math.floor(seconds / 60);
  if (minutes >= 60) return hoursAndMinutes(minutes);
  const parts = [minutes && `${minutes}m`, seconds % 60 && `${seconds % 60}s`];
  return parts.filter(Boolean).join(' ') || '0s';
}

/** "45min", "1h 35m". */
export const formatMinutesToDuration = (minutes: number): string =>
  minutes >= 60 ? hoursAndMinutes(minutes) : `${minutes}min`;

/** "45m", "2h 5m"; in a ring, where there is little room, "2h5m". */
export const formatShortDuration = (minutes: number, gap = ' '): string =>
  minutes >= 60 ? hoursAndMinutes(minutes, gap) : `${minutes}m`;

/** "45 min", "2h 5m", "2 hours", in the user's language. */
export function formatTotalDuration(total: number, t: Translate): string {
  const [hours, minutes] = [Math.floor(total / 60), total % 60];
  if (hours === 0) return t('focus.insights.duration_minutes', { count: minutes });
  return minutes > 0
    ? t('focus.insights.duration_hours', { hours, minutes })
    : t('focus.insights.duration_hours_only', { hours, count: hours });
}

/** How long a card is meant to take: "25m", "1h", "1:30h". */
export function formatEstimatedDuration(total: number, t: Translate): string {
  if (total < 60) return `${total}${t('focus.minutes_short')}`;
  const minutes = total % 60 ? `:${String(total % 60).padStart(2, '0')}` : '';
  return `${Math.floor(total / 60)}${minutes}${t('focus.hours_short')}`;
}

const hoursAndMinutes = (minutes: number, gap = ' ') =>
  `${Math.floor(minutes / 60)}h${minutes % 60 ? `${gap}${minutes % 60}m` : ''}`;
