import { getWeekDates } from '../../../src/domain/calendar/dateKeys';
import { medTimeLabel } from '../../../src/domain/health/doseTimes';
import type { Dose, MedicationCheck } from '../../../src/domain/health/medication';
import type { Db } from '../../core/database';

/** The doses that were taken. The clock names a dose within its day: a plan may call the same time "noon" or "12:00". */
export function doseStore(db: Db) {
  const find = db.prepare<[string, string, string], MedicationCheck>(`
    SELECT plan_id AS planId, date, time_slot AS timeSlot FROM taken_doses
    WHERE user_id = ? AND date BETWEEN ? AND ? ORDER BY date, plan_id, clock_time`);
  const check = db.prepare('INSERT INTO taken_doses VALUES (?, ?, ?, ?, ?) ON CONFLICT DO NOTHING');
  const uncheck = db.prepare(
    'DELETE FROM taken_doses WHERE user_id = ? AND plan_id = ? AND date = ? AND clock_time = ?',
  );
  return {
    /** Those of the week in which a day lies. */
    ofWeek(userId: string, date: string): MedicationCheck[] {
      const week = getWeekDates(date);
      return find.all(userId, week[0] ?? date, week[6] ?? date);
    },
    take(userId: string, { planId, date, timeSlot }: Dose): void {
      check.run(userId, planId, date, medTimeLabel(timeSlot), timeSlot);
    },
    takeBack(userId: string, { planId, date, timeSlot }: Dose): void {
      uncheck.run(userId, planId, date, medTimeLabel(timeSlot));
    },
  };
}
