import { getWeekDates } from '../../../src/domain/calendar/dateKeys';
import { medTimeLabel } from '../../../src/domain/health/doseTimes';
import {
  type Dose,
  isSameDose,
  type MedicationCheck,
  type UntakenDose,
} from '../../../src/domain/health/medication';
import { clock } from '../../../src/platform/clock';
import type { Db } from '../../core/database';
import { iso } from '../../core/wallClock';

/**
 * The doses that were taken. The clock names a dose within its day: a plan may call the same time "noon" or "12:00". One
 * whose tick was taken back stays with the time of that, as another device may have an older tick yet to send.
 */
export function doseStore(db: Db) {
  type Row = Dose & Record<'takenAt' | 'untakenAt' | 'name', string | null>;
  const find = db.prepare<[string, string, string], Row>(`
    SELECT plan_id AS planId, date, time_slot AS timeSlot, taken_at AS takenAt, untaken_at AS untakenAt, name
    FROM taken_doses WHERE user_id = ? AND date BETWEEN ? AND ? AND untaken_at IS NOT ''
    ORDER BY date, plan_id, clock_time`);
  // Who ticks it once more on a day that came again has taken it then.
  const check = db.prepare(`
    INSERT INTO taken_doses VALUES (?, ?, ?, ?, ?, ?, NULL, NULL)
    ON CONFLICT DO UPDATE SET taken_at = excluded.taken_at, untaken_at = NULL
    WHERE untaken_at IS NOT NULL OR excluded.taken_at > taken_at`);
  const keepName = db.prepare('UPDATE taken_doses SET name = ? WHERE plan_id = ?');
  const give = db.prepare('UPDATE taken_doses SET plan_id = ?, name = NULL WHERE plan_id = ?');
  // Another device may have ticked it since. An older app tells no time, and then any tick that comes later counts. So it
  // does after an untick by a clock that is ahead: `now` is the latest that is kept.
  const uncheck = db.prepare(`
    UPDATE taken_doses SET untaken_at = max(coalesce(untaken_at, ''), coalesce(min(@untakenAt, @now), ''))
    WHERE user_id = @userId AND plan_id = @planId AND date = @date AND clock_time = @time
    AND coalesce(taken_at <= @untakenAt, TRUE)`);
  /** How the doses stand that were ticked in the week in which a day lies. */
  function tickedInWeek(userId: string, date: string): (MedicationCheck & UntakenDose)[] {
    const week = getWeekDates(date);
    return find
      .all(userId, week[0] ?? date, week[6] ?? date)
      .map(({ takenAt, untakenAt, name, ...dose }) =>
        untakenAt ? { ...dose, untakenAt } : { ...dose, ...(takenAt && { takenAt }), ...(name && { name }) },
      );
  }
  /** What was done last with a dose, if anything was. */
  const last = (userId: string, dose: Dose) =>
    tickedInWeek(userId, dose.date).find((one) => isSameDose(one, dose));
  return {
    last,
    isTaken(userId: string, dose: Dose): boolean {
      const ticked = last(userId, dose);
      return !!ticked && !ticked.untakenAt;
    },
    /** Those that are taken. */
    ofWeek: (userId: string, date: string): MedicationCheck[] =>
      tickedInWeek(userId, date).filter(({ untakenAt }) => !untakenAt),
    untakenOfWeek: (userId: string, date: string): UntakenDose[] =>
      tickedInWeek(userId, date).filter(({ untakenAt }) => untakenAt),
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
      uncheck.run({
        userId,
        planId,
        date,
        time: medTimeLabel(timeSlot),
        untakenAt: untakenAt ?? null,
        now: iso(clock.now()),
      });
    },
  };
}
