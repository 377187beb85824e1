import { startOfDay } from '@/domain/time/dayStart';
import { localToFakeUtc } from '@/domain/time/wallTime';
import { fakeUtcToLocal } from '@/domain/time/zoneClock';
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

/** When a series goes on, on the device's clock; nothing is known of one that has no dates or can't be read. */
export function calculateNextTaskInfo(
  rule: string | null | undefined,
  preset: RepeatPreset,
  startAt: Date | null | undefined,
  dueAt: Date | null | undefined,
): NextTaskInfo {
  const text = normalizeRruleInput(rule);
  const anchor = startAt ?? dueAt;
  if (preset === 'none' || !anchor || !readRepeatRule(text)) return UNKNOWN;
  const now = new Date(clock.now());
  const first = localToFakeUtc(anchor).getTime();
  const isFirstOccurrence = !!startAt && startAt >= startOfDay(now);
  const next = occurrenceAfter(text, first, isFirstOccurrence ? first - 1 : localToFakeUtc(now).getTime());
  return {
    nextDate: next === null ? null : fakeUtcToLocal(new Date(next)),
    isFirstOccurrence,
    hasEnded: next === null,
  };
}

const UNKNOWN: NextTaskInfo = { nextDate: null, isFirstOccurrence: false, hasEnded: false };
