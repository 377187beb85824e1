import type { WeatherReport } from '@/domain/chat/chatMetadata';
import { formatShortWeekday } from '@/domain/time/dateTexts';
import { readDate } from '@/domain/time/wallTime';
import type { Translate } from '@/i18n';

/** The forecasts that have a day to show, out of whatever a message carries. */
export function readWeatherReports(weather: unknown): WeatherReport[] {
  if (!Array.isArray(weather)) return [];
  return weather.filter((report) => Array.isArray(report?.daily) && report.daily.length > 0);
}

/** The place of the day that was asked about; the first day when the forecast hasn't got it. */
export function focusDayIndex({ focusDate, daily }: WeatherReport): number {
  const index = focusDate ? daily.findIndex(({ date }) => isoDateOf(date) === focusDate) : 0;
  return Math.max(0, index);
}

/** A forecast begins with its own today, whatever day the device has by now. */
export function dayLabel(position: number, date: string | undefined, t: Translate, locale: string): string {
  if (position === 0) return t('chat.weather.today');
  if (position === 1) return t('chat.weather.tomorrow');
  const day = isoDateOf(date);
  if (!day) return '';
  try {
    return formatShortWeekday(readDate(day), locale);
  } catch {
    return day.split('-').slice(1).map(Number).join('/');
  }
}

/** Halves go up; a rounded zero has no sign. */
export const formatTemp = (value: unknown): string =>
  typeof value === 'number' ? `${Math.round(value) + 0}°` : '--';

export const isoDateOf = (text: string | undefined): string | undefined =>
  /\d{4}-\d\d-\d\d/.exec(text ?? '')?.[0];

/** The first HH:MM of a text; empty for none. */
export const clockOf = (text: string | undefined): string => /\d\d:\d\d/.exec(text ?? '')?.[0] ?? '';

export function isNightHour(time: string | undefined): boolean {
  const hour = Number.parseInt(clockOf(time), 10);
  return hour < 6 || hour >= 18;
}

/** What stands over each hour: its time, or the day that begins with it. */
export function hourLabels({ hourly = [], daily }: WeatherReport, t: Translate, locale: string) {
  return hourly.map(({ time }, place) => {
    const date = isoDateOf(time);
    const beginsDay = place > 0 && date !== isoDateOf(hourly[place - 1]?.time);
    const day = beginsDay ? daily.findIndex((one) => isoDateOf(one.date) === date) : -1;
    return { beginsDay, label: day < 0 ? clockOf(time) : dayLabel(day, date, t, locale) };
  });
}

/** A chance of rain is worth telling from here on. */
export const rainText = (chance: number | undefined): string => (chance && chance >= 20 ? `${chance}%` : '');

/** A glyph of the rounded set, for the weather service's name of a condition. */
export function conditionIcon(condition: string | undefined, night = false): WeatherSign {
  const sky = SKIES.find(({ conditions }) => conditions.includes(condition ?? ''));
  return (night && sky?.night) || (sky?.day ?? { name: 'cloudy', color: '#8E9AAF' });
}

interface WeatherSign {
  name: 'sunny' | 'moon' | 'partly-sunny' | 'cloudy-night' | 'cloudy' | 'rainy' | 'snow' | 'thunderstorm';
  color: string;
}

const SKIES: { conditions: string[]; day: WeatherSign; night?: WeatherSign }[] = [
  {
    conditions: ['Clear', 'MostlyClear', 'Hot'],
    day: { name: 'sunny', color: '#F2A33A' },
    night: { name: 'moon', color: '#C9B458' },
  },
  {
    conditions: ['PartlyCloudy', 'MostlyCloudy'],
    day: { name: 'partly-sunny', color: '#F2A33A' },
    night: { name: 'cloudy-night', color: '#8E9AAF' },
  },
  {
    conditions: ['Drizzle', 'Rain', 'HeavyRain', 'SunShowers', 'FreezingDrizzle', 'FreezingRain'],
    day: { name: 'rainy', color: '#4A90E2' },
  },
  {
    conditions: [
      'Snow',
      'Flurries',
      'SunFlurries',
      'Sleet',
      'WintryMix',
      'Blizzard',
      'BlowingSnow',
      'HeavySnow',
      'Hail',
      'Frigid',
    ],
    day: { name: 'snow', color: '#6FB3D9' },
  },
  {
    conditions: [
      'IsolatedThunderstorms',
      'ScatteredThunderstorms',
      'Thunderstorms',
      'StrongStorms',
      'Hurricane',
      'TropicalStorm',
    ],
    day: { name: 'thunderstorm', color: '#7A6FBF' },
  },
];
