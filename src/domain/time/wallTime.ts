const WALL_TIME = /^(\d{4})-(\d\d)-(\d\d)(?: (\d\d):(\d\d):(\d\d)(?:\.(\d{1,3})\d*)?)?$/;

/**
 * A text as a date. YYYY-MM-DD with or without HH:mm:ss is wall time on the device's clock, which the engine's own
 * parser would take for UTC or not at all; any other text is left to that parser.
 */
export function readDate(text: string): Date {
  const parts = WALL_TIME.exec(text);
  if (!parts) return new Date(text);
  const [year, month, day, hour, minute, second] = parts.slice(1, 7).map((part) => Number(part ?? 0));
  if (!month || month > 12 || !day || day > 31) return new Date(Number.NaN);
  return new Date(year ?? 0, month - 1, day, hour, minute, second, Number((parts[7] ?? '').padEnd(3, '0')));
}

/** Brings a time into the form YYYY-MM-DD HH:mm:ss, so that times compare as text; null for none. */
export function normalizeTime(text: string | null | undefined): string | null {
  if (!text) return null;
  // As nearly all are stored, which long lists ask for each of their tasks.
  if (text.length === 19 && text[10] === ' ' && text[16] === ':') return text;
  const spaced = text.replace('T', ' ');
  const end = spaced.search(/[Z+]/);
  return end < 0 ? spaced : spaced.slice(0, end);
}

/**
 * A date whose UTC fields carry what the device's clock shows at an instant. Each local field of a date asks the phone's
 * clock anew, which takes it longer than writing a whole text: so whatever reads more than one goes by these.
 */
export const localToFakeUtc = (date: Date): Date =>
  new Date(date.getTime() - date.getTimezoneOffset() * 60_000);

/** The device-local fields of a date as YYYY-MM-DD HH:mm:ss. */
export function toTimeText(date: Date): string {
  const shown = localToFakeUtc(date);
  const time = [shown.getUTCHours(), shown.getUTCMinutes(), shown.getUTCSeconds()].map(twoDigits).join(':');
  return `${dayKeyOf(shown)} ${time}`;
}

/** The device-local calendar day of a date as YYYY-MM-DD. */
export const toDayKey = (date: Date): string => dayKeyOf(localToFakeUtc(date));

function dayKeyOf(shown: Date): string {
  const year = String(shown.getUTCFullYear()).padStart(4, '0');
  return `${year}-${twoDigits(shown.getUTCMonth() + 1)}-${twoDigits(shown.getUTCDate())}`;
}

export const twoDigits = (value: number): string => String(value).padStart(2, '0');

/** Minutes after midnight as "09:05"; the end of a day is "24:00". */
export const formatMinutes = (minutes: number): string =>
  `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`;
