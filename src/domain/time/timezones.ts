import { clock } from '@/platform/clock';
import { twoDigits } from './wallTime';
import { zoneClock } from './zoneClock';

/** The zones that can be chosen, by region, in the order of every list. */
const ZONES = {
  asia: [
    'Asia/Shanghai',
    'Asia/Hong_Kong',
    'Asia/Taipei',
    'Asia/Macau',
    'Asia/Tokyo',
    'Asia/Seoul',
    'Asia/Pyongyang',
    'Asia/Singapore',
    'Asia/Kuala_Lumpur',
    'Asia/Bangkok',
    'Asia/Jakarta',
    'Asia/Manila',
    'Asia/Ho_Chi_Minh',
    'Asia/Yangon',
    'Asia/Dhaka',
    'Asia/Kolkata',
    'Asia/Kathmandu',
    'Asia/Karachi',
    'Asia/Dubai',
    'Asia/Riyadh',
    'Asia/Tehran',
    'Asia/Baghdad',
    'Asia/Jerusalem',
    'Asia/Istanbul',
    'Asia/Yekaterinburg',
    'Asia/Novosibirsk',
    'Asia/Vladivostok',
  ],
  europe: [
    'Europe/London',
    'Europe/Dublin',
    'Europe/Lisbon',
    'Europe/Paris',
    'Europe/Berlin',
    'Europe/Amsterdam',
    'Europe/Brussels',
    'Europe/Vienna',
    'Europe/Rome',
    'Europe/Madrid',
    'Europe/Zurich',
    'Europe/Stockholm',
    'Europe/Oslo',
    'Europe/Copenhagen',
    'Europe/Helsinki',
    'Europe/Athens',
    'Europe/Warsaw',
    'Europe/Prague',
    'Europe/Budapest',
    'Europe/Bucharest',
    'Europe/Kiev',
    'Europe/Moscow',
    'Europe/Minsk',
  ],
  north_america: [
    'America/New_York',
    'America/Chicago',
    'America/Denver',
    'America/Los_Angeles',
    'America/Anchorage',
    'Pacific/Honolulu',
    'America/Toronto',
    'America/Winnipeg',
    'America/Edmonton',
    'America/Vancouver',
    'America/Mexico_City',
  ],
  south_america: [
    'America/Sao_Paulo',
    'America/Buenos_Aires',
    'America/Santiago',
    'America/Lima',
    'America/Bogota',
    'America/Caracas',
  ],
  africa: [
    'Africa/Cairo',
    'Africa/Lagos',
    'Africa/Johannesburg',
    'Africa/Nairobi',
    'Africa/Casablanca',
    'Africa/Algiers',
    'Africa/Tunis',
  ],
  oceania: [
    'Australia/Sydney',
    'Australia/Melbourne',
    'Australia/Brisbane',
    'Australia/Perth',
    'Australia/Adelaide',
    'Australia/Darwin',
    'Pacific/Auckland',
    'Pacific/Fiji',
    'Pacific/Tahiti',
  ],
  other: ['UTC', 'GMT', 'Atlantic/Azores', 'Atlantic/Cape_Verde'],
} as const;

type TimezoneRegion = keyof typeof ZONES;
export type TimezoneId = (typeof ZONES)[TimezoneRegion][number];

interface TimezoneOption {
  /** IANA name. */
  id: TimezoneId;
  region: TimezoneRegion;
}

export const TIMEZONE_OPTIONS: readonly TimezoneOption[] = Object.entries(ZONES).flatMap(([region, ids]) =>
  ids.map((id) => ({ id, region: region as TimezoneRegion })),
);

/** The name under which the list has a zone, as devices call some by another. */
export const listedZone = (id: string): string => SECOND_NAMES[id] ?? id;

/**
 * Whether two names mean the same zone. The platform can't tell: a browser unites the names of a zone, the phone's
 * engine gives back the one it got.
 */
export const isSameZone = (one: string, other: string): boolean => listedZone(one) === listedZone(other);

const SECOND_NAMES: Readonly<Record<string, TimezoneId>> = {
  'Asia/Calcutta': 'Asia/Kolkata',
  'Asia/Saigon': 'Asia/Ho_Chi_Minh',
  'Asia/Katmandu': 'Asia/Kathmandu',
  'Asia/Rangoon': 'Asia/Yangon',
  'Asia/Macao': 'Asia/Macau',
  'Europe/Istanbul': 'Asia/Istanbul',
  'Europe/Kyiv': 'Europe/Kiev',
  'America/Argentina/Buenos_Aires': 'America/Buenos_Aires',
  'Etc/UTC': 'UTC',
};

/** How far a zone is from UTC at the moment, such as UTC+5:30; empty for a zone that the platform doesn't know. */
export function getTimezoneOffset(timeZone: string): string {
  try {
    return `UTC${offsetText(minutesAhead(clock.now(), timeZone))}`;
  } catch {
    return '';
  }
}

/** How far a zone is from Greenwich in winter and in summer, the smaller first, such as GMT+1/+2. */
export function getYearsOffsets(timeZone: string): string {
  const year = new Date(clock.now()).getUTCFullYear();
  const offsets = [Date.UTC(year, 0), Date.UTC(year, 6)].map((instant) => minutesAhead(instant, timeZone));
  return `GMT${[...new Set(offsets.sort((a, b) => a - b))].map(offsetText).join('/')}`;
}

const MINUTE_MS = 60_000;

function minutesAhead(instant: number, timeZone: string): number {
  const minute = Math.floor(instant / MINUTE_MS) * MINUTE_MS;
  return Math.round((zoneClock(minute, timeZone).getTime() - minute) / MINUTE_MS);
}

function offsetText(minutes: number): string {
  const [hours, rest] = [Math.floor(Math.abs(minutes) / 60), Math.abs(minutes) % 60];
  return `${minutes < 0 ? '-' : '+'}${hours}${rest ? `:${twoDigits(rest)}` : ''}`;
}
