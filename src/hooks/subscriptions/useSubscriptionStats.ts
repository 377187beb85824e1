import { useEffect, useMemo } from 'react';
import { buildSubscriptionStats, type SubscriptionStats } from '@/domain/subscriptions/subscriptionStats';
import { loadHistories, useBillHistories } from '@/sync/subscriptions/billHistories';
import { useSubscriptions } from '@/sync/subscriptions/subscriptions';

/** What all bills have really cost. */
export function useSubscriptionStats(currency: string): SubscriptionStats {
  const bills = useSubscriptions();
  const histories = useBillHistories((state) => state.histories);
  useEffect(() => {
    void loadHistories();
  }, []);
  return useMemo(() => buildSubscriptionStats(bills, histories, currency), [bills, histories, currency]);
}
