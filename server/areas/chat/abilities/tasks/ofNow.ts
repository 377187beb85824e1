import { DAY_MS, fromWall, HOUR_MS } from '../../../../core/wallClock';
import { beginTime } from '../../../tasks/dueTime';
import { nextTime } from '../../../tasks/repeatRule';
import type { TaskActions } from '../../../tasks/taskActions';
import type { StoredTask } from '../../../tasks/taskStore';
import type { Said } from '../../assistantTypes';

/** Of what repeats and was left open before, that is done which is due now: else it would ring all the same. */
export function ofNow(task: StoredTask, { now, zone }: Said, { writer }: TaskActions): StoredTask {
  const at = beginTime(task, zone);
  const next = task.masterId && at && at < now && nextDate(task, at, now, zone);
  return next && next < now + SOON_MS ? writer.catchUp(task) : task;
}

/** When a thing that repeats comes next; one that was put off alone leaves the others as they are. */
export function nextDate({ rrule, occurrence }: StoredTask, first: number, after: number, zone: string) {
  const own = occurrence && occurrence % DAY_MS ? fromWall(occurrence, zone) : first;
  return rrule && nextTime(rrule, own, after, zone);
}

/** So much before its time a thing may be done. */
const SOON_MS = 2 * HOUR_MS;
