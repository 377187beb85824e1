import { routeInfoSubscribe } from 'expo-router/build/global-state/routeInfoCache';
import { store } from 'expo-router/build/global-state/store';
import { useSyncExternalStore } from 'react';

interface Address {
  pathname: string;
  segments: readonly string[];
}

/**
 * What `read` says of the address that is open. The router's own hooks draw their component anew at each opened screen; for
 * what lives above all screens that was a tenth of what a small one took to open.
 */
export const useAddress = <Value extends string | boolean | null | undefined>(
  read: (address: Address) => Value,
): Value => useSyncExternalStore(routeInfoSubscribe, () => read(store.getRouteInfo()));

export const pathNow = (): string => store.getRouteInfo().pathname;
