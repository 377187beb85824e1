import type { Service } from '../../core/area';
import { cupStore } from './cupStore';
import { cycleStore } from './cycleEndpoints';
import { doseStore } from './doseStore';
import { mealStore } from './mealStore';
import { planRecords } from './planRecords';

/** All that people enter of their health. */
export const healthRecords = (service: Pick<Service, 'db'>) => ({
  plans: planRecords(service),
  doses: doseStore(service.db),
  cups: cupStore(service.db),
  meals: mealStore(service.db),
  cycles: cycleStore(service.db),
});
