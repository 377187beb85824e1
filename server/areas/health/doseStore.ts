import { getWeekDates } from '../../../src/domain/calendar/dateKeys';
import { medTimeLabel } from '../../../src/domain/health/doseTimes';
import type { Dose, MedicationCheck, UntakenDose } from '../../../src/domain/health/medication';
import type { Db } from '../../core/database';

/** The doses that were taken. The clock names a dose within its day: a plan may call the same time "noon" or "12:00". */
export function doseStore(db: Db) {
  type Row = Dose & { takenAt: string | null; name: string | null };
  const find = db.prepare<[string, string, string], Row>(`
    SELECT plan_id AS planId, date, time_slot AS timeSlot, taken_at AS takenAt, name FROM taken_doses
    WHERE user_id = ? AND date BETWEEN ? AND ? ORDER BY date, plan_id, clock_time`);
  // Who ticks it once more on a day that came again has taken it then.
  const check = db.prepare(`
    INSERT INTO taken_doses VALUES (?, ?, ?, ?, ?, ?, NULL)
    ON CONFLICT DO UPDATE SET taken_at = excluded.taken_at WHERE excluded.taken_at > taken_at`);
  const keepName = db.prepare('UPDATE taken_doses SET name = ? WHERE plan_id = ?');
  const give = db.prepare('UPDATE taken_doses SET plan_id = ?, name = NULL WHERE plan_id = ?');
  // Another device may have ticked it since.
  const uncheck = db.prepare(`
    DELETE FROM taken_doses WHERE user_id = ? AND plan_id = ? AND date = ? AND clock_time = ?
    AND coalesce(taken_at <= ?, TRUE)`);
  return {
    /** Those of the week in which a day lies. */
    ofWeek(userId: string, date: string): MedicationCheck[] {
      const week = getWeekDates(date);
      return find.all(userId, week[0] ?? date, week[6] ?? date).map(({ takenAt, name, ...dose }) => ({
        ...dose,
        ...(takenAt && { takenAt }),
        ...(name && { name }),
      }));
    },
    take(userId: string, { planId, date, timeSlot, takenAt }: MedicationCheck): void {
      check.run(userId, planId, date, medTimeLabel(timeSlot), timeSlot, takenAt ?? null);
    },
    /** Its plan goes. */
    nameThose(planId: number, name: string): void {
      keepName.run(name, planId);
    },
    /** Its plan comes back as another one: nobody is to take them twice. */
    giveThose(planId: number, to: number): void {
      give.run(to, planId);
    },
    takeBack(userId: string, { planId, date, timeSlot, untakenAt }: UntakenDose): void {
      uncheck.run(userId, planId, date, medTimeLabel(timeSlot), untakenAt ?? null);
    },
  };
}
