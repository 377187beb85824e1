import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import type { SubscriptionEvent, TrackedSubscription } from '@/domain/subscriptions/subscription';
import { loadHistory, useBillHistories } from '@/sync/subscriptions/billHistories';

const NONE: SubscriptionEvent[] = [];

/** A bill's history, brought up to date whenever its screen comes to the front and whenever the bill has changed. */
export function useBillEvents({ id, isActive, serverUpdatedAt }: TrackedSubscription): SubscriptionEvent[] {
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies(isActive): what has changed the bill is in its history
    // biome-ignore lint/correctness/useExhaustiveDependencies(serverUpdatedAt): the same
    useCallback(() => {
      // The service knows nothing yet of a new one.
      if (id > 0) void loadHistory(id);
    }, [id, isActive, serverUpdatedAt]),
  );
  return useBillHistories(({ histories }) => histories[id] ?? NONE);
}
