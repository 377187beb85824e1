import { DAY_MS, HOUR_MS, toWall } from '../../../core/wallClock';
import type { Said } from '../assistantTypes';

/**
 * Puts values for what begins with "$": `$task.id` is a field of a row, `$today+1 16:00:00` and `$monday` are times on
 * the user's clocks, `$now+60h` is an instant.
 */
export const fillIn = (value: object, rows: Record<string, unknown>, said: Said) =>
  JSON.parse(JSON.stringify(value), (_key, text) =>
    typeof text === 'string' && text.startsWith('$') ? valueFor(text, rows, said) : text,
  );

function valueFor(text: string, rows: Record<string, unknown>, { zone, now }: Said): unknown {
  const wall = toWall(now, zone);
  const day = (days: number) => new Date(wall + days * DAY_MS).toISOString().slice(0, 10);
  if (text === '$monday') return day(-((new Date(wall).getUTCDay() + 6) % 7));
  const date = /^\$today([+-]\d+)?(.*)$/.exec(text);
  if (date) return day(Number(date[1] ?? 0)) + (date[2] ?? '');
  const instant = /^\$now\+(\d+)h$/.exec(text);
  if (instant) return new Date(now + Number(instant[1]) * HOUR_MS).toISOString();
  const path = text.slice(1).split('.');
  const found = path.reduce<unknown>((row, key) => (row as Record<string, unknown> | undefined)?.[key], rows);
  return path.at(-1) === 'id' ? String(found) : found;
}
