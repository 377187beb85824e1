import { DAY_MS, HOUR_MS, toWall } from '../../../core/wallClock';
import { appTexts } from '../answers/appTexts';
import type { Said } from '../assistantTypes';

type Place = Pick<Said, 'language' | 'zone' | 'now'> & { assets: string };

/**
 * Puts values for what begins with "$": `$task.id` is a field of a row, `$today+1 16:00:00` and `$monday` are times on
 * the user's clocks, `$now+60h` is an instant, `$t key 3` a text of the app, `$assets` the address of test files.
 */
export function fillIn(value: unknown, rows: Record<string, unknown>, place: Place): unknown {
  if (Array.isArray(value)) return value.map((item) => fillIn(item, rows, place));
  if (typeof value === 'object' && value !== null) {
    return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, fillIn(item, rows, place)]));
  }
  return typeof value === 'string' && value.includes('$') ? fillText(value, rows, place) : value;
}

function fillText(
  text: string,
  rows: Record<string, unknown>,
  { language, zone, now, assets }: Place,
): unknown {
  const wall = toWall(now, zone);
  const day = (days: number) => new Date(wall + days * DAY_MS).toISOString().slice(0, 10);
  if (text === '$timezone') return zone;
  if (text === '$monday') return day(-((new Date(wall).getUTCDay() + 6) % 7));
  const date = /^\$today([+-]\d+)?(.*)$/.exec(text);
  if (date) return day(Number(date[1] ?? 0)) + (date[2] ?? '');
  const instant = /^\$now([+-]\d+)h$/.exec(text);
  if (instant) return new Date(now + Number(instant[1]) * HOUR_MS).toISOString();
  const message = /^\$t (\S+)(?: (\d+))?$/.exec(text);
  // The keys come from data, so that no type knows them.
  if (message) return appTexts(language)(message[1] as 'common.ok', { count: Number(message[2] ?? 1) });
  const [name = '', ...path] = text.slice(1).split('.');
  if (text.startsWith('$') && name in rows) return fieldOf(rows[name], path);
  return text.replaceAll('$assets', assets);
}

function fieldOf(row: unknown, path: string[]): unknown {
  const found = path.reduce((value, key) => (value as Record<string, unknown> | undefined)?.[key], row);
  return path.at(-1) === 'id' ? String(found) : found;
}
