import { clock } from '@/platform/clock';
import { getUserTimezone } from './userTimezone';
import { readDate, twoDigits } from './wallTime';
import { fakeUtcToLocal, zoneClock } from './zoneClock';

/** An instant as wall time in the user's zone: its device-local fields show it. */
export function convertUTCToLocal(text: string): Date {
  const instant = new Date(text);
  try {
    return fakeUtcToLocal(zoneClock(instant.getTime(), getUserTimezone()));
  } catch (error) {
    console.log('Time conversion error:', error);
    return instant;
  }
}

/** The wall-clock copy of an instant as tasks carry it, YYYY-MM-DD HH:mm:ss in the user's zone; null for none. */
export function toLocalTimeText(text: string | null | undefined): string | null {
  const instant = new Date(text || Number.NaN).getTime();
  if (Number.isNaN(instant)) return null;
  return shownIn(instant).toISOString().slice(0, 19).replace('T', ' ');
}

/** Now as wall time in the user's zone. */
export const userNow = (): Date => fakeUtcToLocal(shownIn(clock.now()));

/** A wall-time text as a date on the device's clock; other texts as the instant that they name. */
export function parseLocalDateTime(text: string): Date {
  try {
    return readDate(text);
  } catch (error) {
    console.log('Parse local date error:', error);
    return new Date(clock.now());
  }
}

/** HH:mm of a date; a text is an instant and shown in the user's zone. */
export function formatTime(time: Date | string): string {
  const date = typeof time === 'string' ? convertUTCToLocal(time) : time;
  return `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
}

/** A zone that the platform does not know counts as the device's own. */
function shownIn(instant: number): Date {
  try {
    return zoneClock(instant, getUserTimezone());
  } catch {
    return new Date(instant - new Date(instant).getTimezoneOffset() * 60_000);
  }
}
