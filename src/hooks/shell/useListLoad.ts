import { useCallback, useState } from 'react';

export interface ListLoad {
  /** `ready` as soon as the device knows what there is, or a load has told that there is nothing. */
  state: 'loading' | 'ready' | 'failed';
  /** Why the last load has failed, also behind a list that is there; `failureText` puts it into words. */
  failure: unknown;
  /** The user has asked for news, and they are on their way. */
  refreshing: boolean;
  /** Brings the list up to date behind the one that is shown. Never fails, but answers whether it could. */
  fetch(): Promise<boolean>;
  /** The same with `refreshing`, for a pull at the list. */
  refresh(): Promise<boolean>;
}

/** How a list stands that the device holds and `load` brings up to date; that function must stay the same. */
export function useListLoad(load: () => Promise<unknown>, isKnown: boolean): ListLoad {
  const [refreshing, setRefreshing] = useState(false);
  const [failure, setFailure] = useState<unknown>(null);
  const [isAnswered, setIsAnswered] = useState(false);
  const fetch = useCallback(async () => {
    setFailure(null);
    try {
      await load();
      setIsAnswered(true);
      return true;
    } catch (error) {
      console.log('[List] Not loaded:', error instanceof Error ? error.message : error);
      setFailure(error ?? new Error());
      return false;
    }
  }, [load]);
  const refresh = useCallback(async () => {
    setRefreshing(true);
    const isFresh = await fetch();
    setRefreshing(false);
    return isFresh;
  }, [fetch]);
  const state = isKnown || isAnswered ? 'ready' : failure ? 'failed' : 'loading';
  return { state, failure, refreshing, fetch, refresh };
}
