import { getTodayString } from '@/domain/calendar/dateKeys';
import { readSummary } from '@/domain/health/healthSummary';
import type { Dose, MedicationPlanWrite } from '@/domain/health/medication';
import { endsWithin } from '@/platform/clock';
import { enqueueMedicationCheck } from './doseWrites';
import { fetchHealthDay, openHealthDay, PATIENCE_MS, useHealthDay } from './healthDay';
import { medicationPlans } from './medicationPlans';

/**
 * Saves what was changed of a plan since its form was opened. `moved` says which doses count as taken besides, given those that were taken this week.
 */
export async function savePlanEdit(
  id: number,
  changes: Partial<MedicationPlanWrite>,
  opened: MedicationPlanWrite,
  moved?: (taken: readonly Dose[]) => Dose[],
): Promise<void> {
  const doses = moved ? moved(await takenThisWeek()) : [];
  await medicationPlans.update(id, changes, opened);
  await Promise.all(
    doses.map(({ planId, timeSlot, date }) => enqueueMedicationCheck(planId, timeSlot, date)),
  );
}

async function takenThisWeek(): Promise<readonly Dose[]> {
  const today = getTodayString();
  await openHealthDay(today);
  if (!useHealthDay.getState().isFresh) {
    await endsWithin(
      PATIENCE_MS,
      fetchHealthDay(today).catch(() => undefined),
    );
  }
  return readSummary(useHealthDay.getState().summary).taken;
}
