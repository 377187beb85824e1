import { useCallback, useEffect, useMemo, useState } from 'react';
import { buildSubscriptionStats } from '@/domain/subscriptions/subscriptionStats';
import { loadHistories, useBillHistories } from '@/sync/subscriptions/billHistories';
import { useSubscriptions } from '@/sync/subscriptions/subscriptions';

/** What all bills have really cost: null as long as the device doesn't know what happened to them. */
export function useSubscriptionStats(currency: string) {
  const bills = useSubscriptions();
  const { histories, hasAll } = useBillHistories();
  const [isLoading, setIsLoading] = useState(true);
  const load = useCallback(async () => {
    setIsLoading(true);
    await loadHistories();
    setIsLoading(false);
  }, []);
  useEffect(() => {
    void load();
  }, [load]);
  const stats = useMemo(
    () => (hasAll ? buildSubscriptionStats(bills, histories, currency) : null),
    [bills, histories, hasAll, currency],
  );
  return { stats, isLoading, load };
}
