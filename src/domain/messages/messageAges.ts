import { formatShortDate } from '@/domain/time/dateTexts';
import type { Translate } from '@/i18n';
import { clock } from '@/platform/clock';

const MINUTE_MS = 60_000;

/** How long ago the makers wrote a message; after a week, on which day. */
export function newsAge(publishedAt: string, t: Translate, locale: string, now = clock.now()): string {
  const minutes = minutesSince(publishedAt, now);
  if (minutes < 1) return t('messages.time.just_now');
  if (minutes < 60) return t('messages.time.minutes_ago', { count: minutes });
  const hours = Math.floor(minutes / 60);
  if (hours < 24) return t('messages.time.hours_ago', { count: hours });
  const days = Math.floor(hours / 24);
  if (days < 7) return t('messages.time.days_ago', { count: days });
  return formatShortDate(new Date(publishedAt), locale);
}

/** The age of a conversation in as few signs as there can be, the same in every language. */
export function formatRelativeTime(time: string, now = clock.now()): string {
  const minutes = Math.max(1, minutesSince(time, now));
  if (minutes < 60) return `${minutes}m`;
  const hours = Math.floor(minutes / 60);
  return hours < 24 ? `${hours}h` : `${Math.floor(hours / 24)}d`;
}

const minutesSince = (time: string, now: number) => Math.floor((now - new Date(time).getTime()) / MINUTE_MS);
