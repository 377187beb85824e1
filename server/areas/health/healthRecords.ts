import type { Service } from '../../core/area';
import { cupStore } from './cupStore';
import { cycleStore } from './cycleEndpoints';
import { doseTicks } from './doseTicks';
import { mealStore } from './mealStore';
import { planRecords } from './planRecords';

/** All that people enter of their health. */
export const healthRecords = (service: Pick<Service, 'db' | 'sockets'>) => ({
  plans: planRecords(service),
  doses: doseTicks(service),
  cups: cupStore(service.db),
  meals: mealStore(service.db),
  cycles: cycleStore(service.db),
});
