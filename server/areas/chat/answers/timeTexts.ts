import { toWall } from '../../../core/wallClock';
import type { ChatLanguage } from '../understanding/languageOf';

const DAY_MS = 86_400_000;

interface Place {
  language: ChatLanguage;
  zone: string;
  now: number;
}

/** "tomorrow", "Friday" or "January 5". */
export function dayText(at: number, { language, zone, now }: Place): string {
  const days = Math.floor(toWall(at, zone) / DAY_MS) - Math.floor(toWall(now, zone) / DAY_MS);
  if (Math.abs(days) <= 1) {
    return new Intl.RelativeTimeFormat(language, { numeric: 'auto' }).format(days, 'day').toLowerCase();
  }
  const look: Intl.DateTimeFormatOptions =
    days > 0 && days < 7 ? { weekday: 'long' } : { month: 'long', day: 'numeric' };
  return new Intl.DateTimeFormat(language, { ...look, timeZone: zone }).format(at);
}

export const nowText = ({ language, zone, now }: Place): string =>
  new Intl.DateTimeFormat(language, { dateStyle: 'full', timeStyle: 'short', timeZone: zone }).format(now);

export const dateText = (at: number, { language, zone }: Place): string =>
  new Intl.DateTimeFormat(language, { dateStyle: 'full', timeZone: zone }).format(at);

export function clockText(at: number, { language, zone }: Place): string {
  const look: Intl.DateTimeFormatOptions = { hour: 'numeric', minute: '2-digit', timeZone: zone };
  const text = new Intl.DateTimeFormat(language, look).format(at);
  if (language === 'ko') return text.replace('AM', '오전').replace('PM', '오후');
  return text + (language === 'de' ? ' Uhr' : '');
}

/** The last minute of a day stands for the day. */
export const isWholeDay = (at: number, zone: string): boolean => toWall(at, zone) % DAY_MS >= DAY_MS - 60_000;

export function whenText(at: number, place: Place): string {
  const isDay = isWholeDay(at, place.zone);
  const comma = /^(?:ja|zh|ko)/.test(place.language) ? ' ' : ', ';
  return isDay ? dayText(at, place) : dayText(at, place) + comma + clockText(at, place);
}
