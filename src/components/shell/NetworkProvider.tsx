import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { watchReachability } from '@/services/reachability';

/** Whether the service can be reached; "wifi" stands for any connection that works. */
export interface NetworkState {
  isConnected: boolean;
  connectionType: 'unknown' | 'wifi' | 'none';
  isInternetReachable: boolean | null;
  isWifi: boolean;
  isCellular: boolean;
}

const FIRST_CHECK_DELAY_MS = 1200;

const UNKNOWN: NetworkState = {
  isConnected: true,
  connectionType: 'unknown',
  isInternetReachable: null,
  isWifi: false,
  isCellular: false,
};

const NetworkContext = createContext<NetworkState | null>(null);

export function NetworkProvider({ children }: PropsWithChildren) {
  const [state, setState] = useState(UNKNOWN);

  useEffect(() => {
    const watch = watchReachability((isReachable) => setState((held) => withReachable(held, isReachable)));
    const cancel = afterInteractions(watch.check, FIRST_CHECK_DELAY_MS);
    return () => {
      cancel();
      watch.stop();
    };
  }, []);

  return <NetworkContext value={state}>{children}</NetworkContext>;
}

export function useNetworkContext(): NetworkState {
  const state = use(NetworkContext);
  if (!state) throw new Error('useNetworkContext must be used within a NetworkProvider');
  return state;
}

function withReachable(state: NetworkState, isReachable: boolean): NetworkState {
  if (state.isConnected === isReachable && state.isInternetReachable === isReachable) return state;
  return {
    isConnected: isReachable,
    connectionType: isReachable ? 'wifi' : 'none',
    isInternetReachable: isReachable,
    isWifi: isReachable,
    isCellular: false,
  };
}
