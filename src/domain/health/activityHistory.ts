import { addDaysToKey, daysFrom } from '@/domain/calendar/dateKeys';
import { formatMinutes } from '@/domain/time/wallTime';
import type { ActivityDaySummary } from './activity';

/** The clock at the top of the chart of nights, which covers a whole day. */
const SLEEP_AXIS_START_MIN = 18 * 60;
export const SLEEP_AXIS_SPAN_MIN = 24 * 60;

/** The clock at some minutes down that axis. */
export const sleepTickLabel = (minutes: number): string =>
  formatMinutes((SLEEP_AXIS_START_MIN + minutes) % 1440);

/** Minutes asleep. */
interface SleepStages {
  deep: number;
  core: number;
  rem: number;
}

/** A night on that axis: where it begins, and how long it is, in minutes. */
export interface SleepWindow {
  top: number;
  span: number;
}

/** One bar of a chart: a day, or a week with its daily averages. */
export interface HistoryCell {
  /** Of its first day. */
  key: string;
  value: number;
  hasData: boolean;
  stages: SleepStages | null;
  window: SleepWindow | null;
}

export interface HistoryStats {
  avg: number;
  daysWithData: number;
  reached: number;
  best: HistoryCell;
}

/** One cell a day, the oldest first, `today` last. */
export function buildDailyCells(
  rows: readonly ActivityDaySummary[],
  days: number,
  metric: 'steps' | 'sleep',
  today: string,
): HistoryCell[] {
  const rowOf = new Map(rows.map((row) => [row.date, row]));
  return daysFrom(addDaysToKey(today, 1 - days), days).map((key) => {
    const row = rowOf.get(key);
    const value = (metric === 'sleep' ? row?.sleepMinutes : row?.steps) ?? 0;
    const isNight = metric === 'sleep' && !!row;
    return {
      key,
      value,
      hasData: value > 0,
      stages: isNight ? stagesOf(row) : null,
      window: isNight && value > 0 ? sleepWindowFromRow(row) : null,
    };
  });
}

function stagesOf({ sleepDeepMinutes: deep, sleepCoreMinutes, sleepRemMinutes }: ActivityDaySummary) {
  if (deep === undefined || deep === null) return null;
  return { deep, core: sleepCoreMinutes ?? 0, rem: sleepRemMinutes ?? 0 };
}

export function sleepWindowFromRow({ sleepStart, sleepEnd }: ActivityDaySummary): SleepWindow | null {
  if (!sleepStart || !sleepEnd) return null;
  const length = (Date.parse(sleepEnd) - Date.parse(sleepStart)) / 60_000;
  if (!(length > 0)) return null;
  const top = (minuteOf(sleepStart) + SLEEP_AXIS_SPAN_MIN - SLEEP_AXIS_START_MIN) % SLEEP_AXIS_SPAN_MIN;
  return { top, span: Math.min(length, SLEEP_AXIS_SPAN_MIN - top) };
}

/** Weeks from the oldest day on, not those of the calendar; the last one keeps what remains. */
export function groupByWeek(cells: readonly HistoryCell[]): HistoryCell[] {
  const weeks: HistoryCell[] = [];
  for (let at = 0; at < cells.length; at += 7) {
    const [first, ...others] = cells.slice(at, at + 7);
    if (first)
      weeks.push(
        weekOf(
          first,
          [first, ...others].filter(({ hasData }) => hasData),
        ),
      );
  }
  return weeks;
}

function weekOf(first: HistoryCell, known: readonly HistoryCell[]): HistoryCell {
  const stages = known.flatMap((cell) => cell.stages ?? []);
  const windows = known.flatMap((cell) => cell.window ?? []);
  return {
    key: first.key,
    value: mean(known, ({ value }) => value),
    hasData: known.length > 0,
    stages: stages.length
      ? {
          deep: mean(stages, ({ deep }) => deep),
          core: mean(stages, ({ core }) => core),
          rem: mean(stages, ({ rem }) => rem),
        }
      : null,
    window: windows.length
      ? { top: mean(windows, ({ top }) => top), span: mean(windows, ({ span }) => span) }
      : null,
  };
}

/** Of days, never of weeks; null when none has data. */
export function computeStats(days: readonly HistoryCell[], target: number): HistoryStats | null {
  const known = days.filter(({ hasData }) => hasData);
  const [first] = known;
  if (!first) return null;
  return {
    avg: mean(known, ({ value }) => value),
    daysWithData: known.length,
    reached: known.filter(({ value }) => value >= target).length,
    best: known.reduce((best, cell) => (cell.value > best.value ? cell : best), first),
  };
}

/** The mean of clock times, HH:mm. Counted from noon, those around midnight meet at midnight. */
export function avgClock(times: readonly string[]): string | null {
  if (times.length === 0) return null;
  const fromNoon = mean(times, (time) => (minuteOf(time) + 720) % 1440);
  return formatMinutes((Math.round(fromNoon) + 720) % 1440);
}

const mean = <T>(items: readonly T[], read: (item: T) => number): number =>
  items.length ? items.reduce((sum, item) => sum + read(item), 0) / items.length : 0;

/** On the device's clock. */
function minuteOf(time: string): number {
  const date = new Date(time);
  return date.getHours() * 60 + date.getMinutes();
}
