import { medTimeSortKey } from '../../../src/domain/health/doseTimes';
import {
  type Dose,
  isSameDose,
  type MedicationCheck,
  type UntakenDose,
} from '../../../src/domain/health/medication';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { DAY_MS, fromWall, HOUR_MS, MINUTE_MS } from '../../core/wallClock';
import { taskActions, taskNews } from '../tasks/taskActions';
import { userDays } from '../tasks/userDay';
import { doseStore } from './doseStore';
import { remindedDoses } from './remindedDoses';

/** The doses that were taken; the reminder that stands for one on the list is ticked with it. */
export function doseTicks({ db, sockets }: Pick<Service, 'db' | 'sockets'>) {
  const doses = doseStore(db);
  const { store, writer } = taskActions({ db });
  const reminded = remindedDoses(db);
  const dayOf = userDays(db);

  function follow(userId: string, dose: Dose, isTaken: boolean): void {
    const now = clock.now();
    const wall = Date.parse(dose.date) + medTimeSortKey(dose.timeSlot) * MINUTE_MS;
    // Its reminder may stand a little behind it, and one for the day after tomorrow is none to catch up with.
    const after = Math.min(fromWall(wall, dayOf(userId).zone) + HOUR_MS, now + DAY_MS);
    for (const task of store.timedOf(userId, isTaken ? null : now - DAY_MS)) {
      // Who takes it early may have left open the reminder of the day before.
      const times = isTaken ? [now, Math.max(now, after)] : [task.completedAt ?? now];
      const at = times.find((one) => reminded.of(task, one).some((other) => isSameDose(other, dose)));
      if (at === undefined) continue;
      if (isTaken && !reminded.of(task, at).every((one) => doses.isTaken(userId, one))) continue;
      const status = isTaken ? 'COMPLETED' : 'PENDING';
      writer.update(at > now ? writer.catchUp(task) : task, { status }, true);
      // Also to the device that ticked the dose: it knows nothing of the task.
      sockets.push(userId, ...taskNews('updated', task.id));
    }
  }

  return {
    ...doses,
    take(userId: string, dose: MedicationCheck): void {
      doses.take(userId, dose);
      follow(userId, dose, true);
    },
    takeBack(userId: string, dose: UntakenDose): void {
      doses.takeBack(userId, dose);
      if (!doses.isTaken(userId, dose)) follow(userId, dose, false);
    },
  };
}
