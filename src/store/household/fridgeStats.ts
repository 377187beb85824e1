import type { FridgeConsumptionStats } from '@/domain/household/fridgeItem';
import { userStore } from '@/store/userStore';

interface FridgeStats {
  stats: FridgeConsumptionStats | null;
}

/** What was eaten this year, as the service counted it last. */
export const useFridgeStatsStore = userStore<FridgeStats>(() => ({ stats: null }), {
  name: 'fridge-stats-store',
  fields: ['stats'],
});
