import { parseRruleTokens, type RruleTokens, splitTokenList } from '@/domain/tasks/rruleTokens';
import { fromWall, zoneClock } from '@/domain/time/zoneClock';
import type { EventColumns } from '@/platform/phoneCalendarTypes';
import { toIanaTimeZone } from './ianaTimeZone';

/**
 * A repeat rule in the one way in which both sides compare alike, whoever wrote it: calendars put its parts in an order
 * of their own. It ends with a day, as the app's rules do. Empty for none.
 */
export function plainRule(text: string | null | undefined): string {
  const { FREQ, ...tokens } = parseRruleTokens((text ?? '').toUpperCase());
  if (!FREQ) return '';
  if (tokens.INTERVAL === '1') tokens.INTERVAL = '';
  if (FREQ !== 'WEEKLY' || !tokens.INTERVAL || tokens.WKST === 'MO') tokens.WKST = '';
  if (tokens.UNTIL) tokens.UNTIL = tokens.UNTIL.slice(0, 8);
  if (FREQ === 'MONTHLY' && /^[A-Z]{2}$/.test(tokens.BYDAY ?? '') && /^-?\d+$/.test(tokens.BYSETPOS ?? '')) {
    // Phones may show the former on other days.
    Object.assign(tokens, { BYDAY: `${tokens.BYSETPOS}${tokens.BYDAY}`, BYSETPOS: '' });
  }
  if (tokens.BYDAY) tokens.BYDAY = splitTokenList(tokens.BYDAY.replaceAll('+', '')).sort().join();
  const parts = Object.entries(tokens).filter(([, value]) => value);
  return [`FREQ=${FREQ}`, ...parts.map((part) => part.join('=')).sort()].join(';');
}

/** Whether the phone's calendar shows a plain rule on its days. */
export function isShownRightly(rule: string): boolean {
  const { FREQ, ...tokens } = parseRruleTokens(rule);
  const names = Object.keys(tokens);
  if (!names.every((name) => SHOWN.has(name)) || (tokens.BYDAY && tokens.BYMONTHDAY)) return false;
  return FREQ !== 'YEARLY' || !hasDays(tokens) || !!tokens.BYMONTH;
}

const SHOWN = new Set(['INTERVAL', 'COUNT', 'UNTIL', 'WKST', 'BYMONTH', 'BYMONTHDAY', 'BYDAY']);
const hasDays = ({ BYDAY, BYMONTHDAY }: RruleTokens) => !!BYDAY || !!BYMONTHDAY;

type Timed = Pick<EventColumns, 'start' | 'timezone' | 'isAllDay'>;

/** Calendars end the series of a timed event at an instant. */
export function ruleForCalendar(rule: string, { isAllDay, timezone }: Omit<Timed, 'start'>): string {
  if (isAllDay) return rule;
  return rule.replace(/UNTIL=(\d{4})(\d\d)(\d\d)/, (_, year, month, day) => {
    const endOfDay = Date.UTC(Number(year), Number(month) - 1, Number(day), 23, 59, 59);
    const text = new Date(fromWall(endOfDay, timezone)).toISOString();
    return `UNTIL=${text.replace(/[-:]|\.\d+/g, '')}`;
  });
}

export function ruleOfEvent({ rule, start, timezone, isAllDay }: Timed & Pick<EventColumns, 'rule'>): string {
  const [text, year, month, day, hour, minute, second] =
    /UNTIL=(\d{4})(\d\d)(\d\d)T(\d\d)(\d\d)(\d\d)/i.exec(rule ?? '') ?? [];
  if (!rule || !text || isAllDay) return plainRule(rule);
  const zone = toIanaTimeZone(timezone) ?? 'UTC';
  const [y, m, d, h, min, s] = [year, month, day, hour, minute, second].map(Number);
  const until = Date.UTC(y ?? 0, (m ?? 0) - 1, d, h, min, s);
  // A series that was split ends shortly before its next date, on the same day.
  const timeOfDay = zoneClock(start, zone).getTime() % DAY_MS;
  const lastDay = new Date(zoneClock(until, zone).getTime() - timeOfDay).toISOString().slice(0, 10);
  return plainRule(rule.replace(text, `UNTIL=${lastDay.replaceAll('-', '')}`));
}

const DAY_MS = 86_400_000;
