import { DAY_MS, HOUR_MS, MINUTE_MS, onDayOf, toWall } from '../../../../core/wallClock';
import type { Said } from '../../assistantTypes';
import { LEAVING } from '../../understanding/hourWords';
import type { SpokenTime } from '../../understanding/readTime';

type Before = Pick<Said, 'timeBefore' | 'zone'>;

/** "Tomorrow at 4 the children, at 6 the dentist": the next hour is on the same day, and in the afternoon, too. */
export function goingOn(time: SpokenTime, { timeBefore, zone }: Before): SpokenTime {
  // "An exam on friday, the evening before I have to pack"
  if (timeBefore && time.before?.days && time.isOpen && !time.day && time.rest) {
    const day = timeBefore.at - (timeBefore.hasDay ? time.before.days * DAY_MS : 0);
    const at = onDayOf(day, time.names === 'day' ? timeBefore.at : time.at, zone);
    return { ...time, at, names: 'both', before: undefined, isOpen: false };
  }
  if (!timeBefore || time.names !== 'clock' || time.repeat) return time;
  const { at, orAt = at } = time;
  const times = [at, orAt].map((one) => (timeBefore.hasDay ? onDayOf(timeBefore.at, one, zone) : one));
  // "The class is at ten, at nine I have to leave"
  const isFirst = LEAVING.test(time.rest);
  // After a day alone, which stands for its last minute, it is the next hour from the morning on.
  const isDay = (toWall(timeBefore.at, zone) + MINUTE_MS) % DAY_MS === 0;
  const from = timeBefore.at - (isDay ? 17 * HOUR_MS : 0);
  const wayTo = (one: number) => (isFirst || one >= from - HOUR_MS ? Math.abs(one - from) : DAY_MS);
  const next = times.sort((a, b) => wayTo(a) - wayTo(b))[0] ?? at;
  return { ...time, at: next, ...(time.until && { until: time.until + next - at }) };
}

/** What the next hour goes on from. */
export function timeAfter(time: SpokenTime, said: Before): Said['timeBefore'] {
  const hasDay = time.names !== 'clock' || !!said.timeBefore?.hasDay;
  return time.repeat ? undefined : { at: goingOn(time, said).at, hasDay };
}
