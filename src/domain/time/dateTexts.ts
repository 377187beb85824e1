import { readDate } from './wallTime';

/** Long date and time; a text that is no date comes back as it is. */
export function formatDateTime(text: string, language = 'en'): string {
  try {
    return written(readDate(text), DATE_TIME_LOCALES[language] ?? 'en-US', {
      ...LONG_DATE,
      hour: '2-digit',
      minute: '2-digit',
    });
  } catch (error) {
    console.log('Format date error:', error);
    return text;
  }
}

/** The same of a date, in every language of the app. */
export function formatLongDateTime(date: Date, language: string): string {
  const locale = language === 'zh' ? 'zh-CN' : language;
  return written(date, locale, { ...LONG_DATE, hour: '2-digit', minute: '2-digit' });
}

export function formatDateOnly(date: Date, language: string): string {
  return written(date, language === 'zh' ? 'zh-CN' : language, LONG_DATE);
}

export function formatShortDate(date: Date, language: string): string {
  return written(date, SHORT_DATE_LOCALES[language] ?? 'en-US', { month: 'short', day: 'numeric' });
}

export function formatDateRange(start: Date, end: Date, language: string): string {
  return `${formatShortDate(start, language)} - ${formatShortDate(end, language)}`;
}

/** A day that returns each year, in a leap year so that 29 February exists. */
export function formatYearlyDate(month: number, day: number, locale: string): string {
  return written(new Date(2024, month - 1, day), locale, { month: 'long', day: 'numeric' });
}

/** Numeric year, short month name and numeric day; fails for a locale that the platform rejects. */
export function formatMediumDate(date: Date, locale: string): string {
  return written(date, locale, MEDIUM_DATE);
}

/** The same with the time of day. */
export function formatMediumDateTime(date: Date, locale: string): string {
  return written(date, locale, { ...MEDIUM_DATE, hour: '2-digit', minute: '2-digit' });
}

/** When a step is due: the day without its year, and the time. */
export function formatDueMoment(text: string, locale: string): string {
  const date = readDate(text);
  if (Number.isNaN(date.getTime())) return text;
  return written(date, locale, { month: 'short', day: 'numeric', hour: '2-digit', minute: '2-digit' });
}

export function formatShortWeekday(date: Date, locale: string): string {
  return written(date, locale, { weekday: 'short' });
}

/** Day and weekday, as they stand between the days of a chat; in English where no other order is known. */
export function formatDayWithWeekday(date: Date, locale: string): string {
  const language = DATE_TIME_LOCALES[locale];
  const weekday = written(date, language ?? 'en-US', { weekday: 'long' });
  if (!language) return `${written(date, 'en-US', { month: 'long', day: 'numeric' })}, ${weekday}`;
  const day = `${date.getMonth() + 1}月${date.getDate()}日`;
  return locale === 'ja' ? `${day} (${weekday})` : `${day} ${weekday}`;
}

const MEDIUM_DATE = { year: 'numeric', month: 'short', day: 'numeric' } as const;
const LONG_DATE = { year: 'numeric', month: 'long', day: 'numeric' } as const;

const DATE_TIME_LOCALES: Record<string, string> = {
  zh: 'zh-CN',
  'zh-CN': 'zh-CN',
  'zh-TW': 'zh-TW',
  'zh-HK': 'zh-HK',
  ja: 'ja-JP',
};

const SHORT_DATE_LOCALES: Record<string, string> = {
  ...DATE_TIME_LOCALES,
  ko: 'ko-KR',
  de: 'de-DE',
  fr: 'fr-FR',
  es: 'es-ES',
  it: 'it-IT',
};

const writers = new Map<string, Intl.DateTimeFormat>();

/** Making a writer is slow, so each is kept. It writes UTC, since a kept one would miss the device's change of zone. */
export function written(date: Date, locale: string, style: Intl.DateTimeFormatOptions): string {
  const key = `${locale} ${Object.entries(style)}`;
  let writer = writers.get(key);
  if (!writer) {
    writer = new Intl.DateTimeFormat(locale, { ...style, timeZone: 'UTC' });
    writers.set(key, writer);
  }
  return writer.format(
    Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), date.getHours(), date.getMinutes()),
  );
}
