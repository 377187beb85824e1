import { startOfDay } from '@/domain/time/dayStart';
import { getDeviceTimezone } from '@/domain/time/userTimezone';
import { fromWall, zoneClock } from '@/domain/time/zoneClock';
import { clock } from '@/platform/clock';
import { occurrenceAfter } from './occurrences';
import { readRepeatRule } from './readRepeatRule';
import type { RepeatPreset } from './repeatPresets';
import { normalizeRruleInput } from './repeatRule';

export interface NextTaskInfo {
  nextDate: Date | null;
  /** The series has not begun yet. */
  isFirstOccurrence: boolean;
  hasEnded: boolean;
}

/**
 * When a series goes on; nothing is known of one that has no dates or can't be read. Its days are those of the task's zone, as
 * the service counts them; left out, those of the device.
 */
export function calculateNextTaskInfo(
  rule: string | null | undefined,
  preset: RepeatPreset,
  startAt: Date | null | undefined,
  dueAt: Date | null | undefined,
  timezone?: string,
): NextTaskInfo {
  const text = normalizeRruleInput(rule);
  const anchor = startAt ?? dueAt;
  if (preset === 'none' || !anchor || !readRepeatRule(text)) return UNKNOWN;
  const now = new Date(clock.now());
  const zone = timezone && isKnownZone(timezone) ? timezone : getDeviceTimezone();
  const shown = (date: Date) => zoneClock(date.getTime(), zone).getTime();
  const first = shown(anchor);
  const isFirstOccurrence = !!startAt && startAt >= startOfDay(now);
  const next = occurrenceAfter(text, first, isFirstOccurrence ? first - 1 : shown(now));
  return {
    nextDate: next === null ? null : new Date(fromWall(next, zone)),
    isFirstOccurrence,
    hasEnded: next === null,
  };
}

function isKnownZone(timeZone: string): boolean {
  try {
    return !!zoneClock(0, timeZone);
  } catch {
    return false;
  }
}

const UNKNOWN: NextTaskInfo = { nextDate: null, isFirstOccurrence: false, hasEnded: false };
