import { doseKey } from '../../../../../src/domain/health/medication';
import { dosesOf, type PlanDose, plansOn } from '../../../../../src/domain/health/planDays';
import type { Service } from '../../../../core/area';
import { doseStore } from '../../../health/doseStore';
import { planRecords } from '../../../health/planRecords';
import { ANY_MEDICINE } from '../../understanding/doseWords';
import { matchTitles } from '../tasks/matchTasks';

export interface DayDose extends PlanDose {
  /** The medicine's name. */
  title: string;
  isTaken: boolean;
}

/** The doses that somebody speaks of, out of all that a day has for them. */
export function dosesOfDay(service: Service): (userId: string, date: string, text: string) => DayDose[] {
  const plans = planRecords(service);
  const taken = doseStore(service.db);
  return (userId, date, text) => {
    const keys = new Set(
      taken.ofWeek(userId, date).flatMap((dose) => (dose.date === date ? doseKey(dose) : [])),
    );
    const doses = plansOn(plans.list(userId).map(plans.told), date).flatMap((plan) =>
      dosesOf(plan).map((dose) => ({ ...dose, title: plan.name, isTaken: keys.has(dose.key) })),
    );
    const named = matchTitles(text, doses);
    // "My pills" are all of them; what is called otherwise may be something else.
    return named.length || !ANY_MEDICINE.test(text) ? named : doses;
  };
}
