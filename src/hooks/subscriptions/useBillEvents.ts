import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import type { SubscriptionEvent, TrackedSubscription } from '@/domain/subscriptions/subscription';
import { loadHistory, useBillHistories } from '@/sync/subscriptions/billHistories';

const NONE: SubscriptionEvent[] = [];

/** A bill's history, brought up to date whenever its screen comes to the front and whenever the service has stored the bill. */
export function useBillEvents(bill?: TrackedSubscription): SubscriptionEvent[] {
  const { id = 0, serverUpdatedAt } = bill ?? {};
  useFocusEffect(
    useCallback(() => {
      // The service knows nothing yet of a new one.
      if (serverUpdatedAt) void loadHistory(id);
    }, [id, serverUpdatedAt]),
  );
  return useBillHistories(({ histories }) => histories[id] ?? NONE);
}
