import { medTimeSortKey } from '../../../../../src/domain/health/doseTimes';
import { DAY_MS, MINUTE_MS, toWall } from '../../../../core/wallClock';
import type { StoredTask } from '../../../tasks/taskStore';
import { isWholeDay } from '../../answers/timeTexts';
import type { Said } from '../../assistantTypes';
import { doseTimesIn } from '../../understanding/doseTimesIn';
import { NEAR_MS } from './planEntry';

/** Whether the reminder of a medicine may be for what was taken "this morning", or "at 8", as that of tonight is not. */
export function isOfTime({ dueAt }: StoredTask, { text, language, now, zone }: Said): boolean {
  const { times, clocks } = doseTimesIn(text, language);
  const told = clocks.length ? clocks.flatMap(({ halves }) => halves) : times.map(medTimeSortKey);
  if (!dueAt || !told.length || isWholeDay(dueAt, zone)) return true;
  // Who was late says when they took it.
  if (clocks.length && dueAt <= now) return true;
  const due = toWall(dueAt, zone) % DAY_MS;
  return told.some((minutes) => Math.abs(minutes * MINUTE_MS - due) < NEAR_MS);
}
