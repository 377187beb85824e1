import type { Plan } from '@/domain/goals/plan';
import { deletePlan, getPlanById } from '@/services/goals/planApi';
import { servedRecords } from '@/sync/servedRecords';

/** The plans that were opened on this device. */
export const plans = servedRecords<Plan>({ storedAs: 'plan-list-store', api: { get: getPlanById } });

export const removePlan = (id: number) => plans.showMeanwhile(id, () => null, deletePlan(id));
