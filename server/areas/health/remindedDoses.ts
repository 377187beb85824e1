import { medTimeSortKey } from '../../../src/domain/health/doseTimes';
import type { Dose } from '../../../src/domain/health/medication';
import { dosesOf, plansOn } from '../../../src/domain/health/planDays';
import type { Db } from '../../core/database';
import { sharedBy } from '../../core/sharedBy';
import { DAY_MS, HOUR_MS, iso, MINUTE_MS, toWall } from '../../core/wallClock';
import { ANY_MEDICINE } from '../chat/understanding/doseWords';
import { TO_BUY } from '../chat/understanding/goodUntilWords';
import { isOnlyMedicine } from '../chat/understanding/isOnlyMedicine';
import type { StoredTask } from '../tasks/taskStore';
import { userDays } from '../tasks/userDay';
import { doseStore } from './doseStore';
import { planRecords } from './planRecords';

/** So far apart a reminder and the time of its dose may be. */
const NEAR_MS = HOUR_MS;

/**
 * "Take Ritalin" on the list and the dose of 8:00 in Health are the same pill: were only one of them ticked off, the other
 * would ask for a second one.
 */
export const remindedDoses = sharedBy((db: Db) => {
  const plans = planRecords({ db });
  const doses = doseStore(db);
  const dayOf = userDays(db);

  /** Those for which a task stands that is done at a time. */
  function of(task: StoredTask, doneAt: number): Dose[] {
    const { userId, title, dueAt, occurrence, isTemplate } = task;
    const isOther = isTemplate || task.parentId !== null || dueAt === null || TO_BUY.test(title);
    const all = isOther ? [] : plans.list(userId).map(plans.told);
    const within = all.filter(({ name }) => isIn(name.toLowerCase(), title.toLowerCase()));
    // "Take Ritalin XR" is not for "Ritalin".
    const isPart = (name: string) =>
      within.some((one) => one.name.length > name.length && isIn(name.toLowerCase(), one.name.toLowerCase()));
    const named = within.filter(({ name }) => !isPart(name));
    // "Take my pills" are all of that time.
    const meant = (named.length || !ANY_MEDICINE.test(title) ? named : all).filter(({ name }) =>
      isOnlyMedicine(name, title),
    );
    if (!meant.length) return [];
    const { zone } = dayOf(userId);
    const due = occurrence ?? toWall(dueAt ?? 0, zone);
    // One that comes again and was left open is done for its last day.
    const daysLate = occurrence === null ? 0 : Math.floor((toWall(doneAt, zone) - due) / DAY_MS);
    const at = due + Math.max(0, daysLate) * DAY_MS;
    const date = iso(at).slice(0, 10);
    const distance = (timeSlot: string) =>
      Math.abs(Date.parse(date) + medTimeSortKey(timeSlot) * MINUTE_MS - at);
    return plansOn(meant, date).flatMap((plan) => {
      const [dose] = dosesOf(plan).sort((one, other) => distance(one.timeSlot) - distance(other.timeSlot));
      return dose && distance(dose.timeSlot) < NEAR_MS
        ? [{ planId: dose.planId, timeSlot: dose.timeSlot, date }]
        : [];
    });
  }

  return {
    of,
    /** What the tick of a task, or the way back from it, means for them. */
    follow(task: StoredTask, before: StoredTask): void {
      const [isDone, wasDone] = [task, before].map(({ status }) => status === 'COMPLETED');
      if (isDone === wasDone) return;
      const { userId, completedAt } = isDone ? task : before;
      const at = iso(Math.max(task.changedAt, completedAt ?? 0));
      for (const dose of of(before, completedAt ?? task.changedAt)) {
        // What was done since with the dose itself counts.
        const untakenAt = doses.last(userId, dose)?.untakenAt ?? '';
        if (doses.isTaken(userId, dose) === isDone || untakenAt > at) continue;
        if (isDone) doses.take(userId, { ...dose, takenAt: at });
        else doses.takeBack(userId, { ...dose, untakenAt: at });
      }
    },
  };
});

/** "Vitamin B" isn't in "Vitamin B12". */
function isIn(name: string, title: string): boolean {
  const at = title.indexOf(name);
  const around = title.charAt(at - 1) + title.charAt(at + name.length);
  return at >= 0 && !/[\p{Script=Latin}\d]/u.test(around);
}
