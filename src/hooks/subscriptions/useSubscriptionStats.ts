import { useCallback, useEffect, useMemo, useState } from 'react';
import { buildSubscriptionStats } from '@/domain/subscriptions/subscriptionStats';
import { useHeldRecords } from '@/hooks/shell/useRecordList';
import { loadHistories, useBillHistories } from '@/sync/subscriptions/billHistories';
import { subscriptions } from '@/sync/subscriptions/subscriptions';

/** What all bills have really cost: null as long as the device doesn't know them and what happened to them. */
export function useSubscriptionStats(currency: string) {
  const { records: bills, state, fetch } = useHeldRecords(subscriptions);
  const { histories, hasAll } = useBillHistories();
  const [isLoading, setIsLoading] = useState(true);
  const load = useCallback(async () => {
    setIsLoading(true);
    await Promise.all([fetch(), loadHistories()]);
    setIsLoading(false);
  }, [fetch]);
  useEffect(() => {
    void load();
  }, [load]);
  const isKnown = hasAll && state === 'ready';
  const stats = useMemo(
    () => (isKnown ? buildSubscriptionStats(bills, histories, currency) : null),
    [bills, histories, isKnown, currency],
  );
  return { stats, isLoading, load };
}
