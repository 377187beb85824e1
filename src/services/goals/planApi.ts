import type { Plan } from '@/domain/goals/plan';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';

export const getPlanById = (id: number): Promise<Plan> =>
  demandPayload('errors.plan_load_failed', apiClient.get(`/api/plans/${id}`));

export async function deletePlan(id: number): Promise<null> {
  await payloadOf('plans.delete_failed', apiClient.delete(`/api/plans/${id}`));
  return null;
}
