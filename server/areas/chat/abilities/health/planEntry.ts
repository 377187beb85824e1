import { medTimeLabel } from '../../../../../src/domain/health/doseTimes';
import type { Dose, MedicationPlanInput } from '../../../../../src/domain/health/medication';
import type { Service } from '../../../../core/area';
import { HOUR_MS, iso, toWall, wallText } from '../../../../core/wallClock';
import { healthRecords } from '../../../health/healthRecords';
import type { Said } from '../../assistantTypes';

/** So far from a time that is told a dose may be the one that is meant: noon is four hours after the morning. */
export const NEAR_MS = 4 * HOUR_MS;

/** Enters a plan, and ticks off what they told of it today: else it would stand there as open. */
export function planEntry(service: Service) {
  const { plans, doses } = healthRecords(service);
  return (fields: MedicationPlanInput, { userId, now, zone }: Said, toldAt: number[]) => {
    const plan = plans.input.parse(fields);
    const { id: planId } = plans.create(userId, plan);
    const date = wallText(now, zone).slice(0, 10);
    // "Took it this morning" may be told in the evening, but of several doses it is one that is near.
    const isTold = (time: string) =>
      toldAt.some((at) => {
        const after = toWall(at, zone) - Date.parse(`${date}T${medTimeLabel(time)}Z`);
        return after > -NEAR_MS && (plan.times.length === 1 || after < NEAR_MS);
      });
    const told = plan.frequency === 'daily' ? plan.times.filter(isTold) : [];
    const taken = told.map((timeSlot): Dose => ({ planId, timeSlot, date }));
    for (const dose of taken) doses.take(userId, { ...dose, takenAt: iso(now) });
    // As they were before, for who takes it back.
    return { plan: planId, doses: taken.map((dose) => ({ ...dose, isTaken: false })) };
  };
}
