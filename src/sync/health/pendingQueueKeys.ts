import { type Dose, doseKey } from '@/domain/health/medication';
import { type DoseChanges, withDoseChange } from '@/domain/health/pendingDoses';
import { requestQueue } from '@/sync/requestQueue';

const NONE: DoseChanges = { checked: new Set(), unchecked: new Set() };

/** The ticks and un-ticks of a day's doses that the service has not taken yet. */
export function pendingQueueKeys(date: string): DoseChanges {
  let changes = NONE;
  for (const { type, payload } of requestQueue.getSnapshot()) {
    if (type !== 'med_check' && type !== 'med_uncheck') continue;
    const dose = payload as Partial<Dose>;
    if (dose.date !== date || !dose.planId || !dose.timeSlot) continue;
    const key = doseKey({ planId: dose.planId, timeSlot: dose.timeSlot });
    changes = withDoseChange(changes, key, type === 'med_check');
  }
  return changes;
}
