import type { FridgeConsumptionStats, FridgeItem, FridgeItemInput } from '@/domain/household/fridgeItem';
import { apiClient, type RequestOptions } from '@/services/http/apiClient';
import { demandPayload } from '@/services/http/payloadOf';
import { recordApi } from '@/services/http/recordApi';

const PATH = '/api/fridge/items';

export const fridgeApi = {
  ...recordApi<FridgeItem, FridgeItemInput>(PATH),
  /** Answers the item with what is left of it. */
  consume: (id: number, quantity: number, options: RequestOptions): Promise<FridgeItem> =>
    demandPayload('errors.api.update_failed', apiClient.post(`${PATH}/${id}/consume`, { quantity }, options)),
  stats: (): Promise<FridgeConsumptionStats> =>
    demandPayload('errors.api.fetch_failed', apiClient.get('/api/fridge/stats')),
};
