import { calendarNames } from './calendarNames';
import { dayOfMonth } from './dateKeys';
import { monthOf } from './months';

/** "May 3"; for readers of simplified Chinese "5月3日". */
export function formatDateForLocale(key: string, locale: string): string {
  return locale === 'zh' ? chineseDay(key) : englishDay(key);
}

/** The same for all who read Chinese. */
export function formatAgendaDay(key: string, locale: string): string {
  return locale.startsWith('zh') ? chineseDay(key) : englishDay(key);
}

/** "May 2024" or "2024年5月". */
export function formatAgendaMonth(key: string, locale: string): string {
  const year = Number(key.slice(0, 4));
  return locale.startsWith('zh') ? `${year}年${monthOf(key)}月` : `${MONTHS[monthOf(key) - 1]} ${year}`;
}

const MONTHS = calendarNames('en').months;
const englishDay = (key: string) => `${MONTHS[monthOf(key) - 1]?.slice(0, 3)} ${dayOfMonth(key)}`;
const chineseDay = (key: string) => `${monthOf(key)}月${dayOfMonth(key)}日`;
