import type { NetworkEvent } from './networkEvents';

export type { NetworkEvent } from './networkEvents';

/** A browser knows no more than whether there is a network. */
const state = (): NetworkEvent => ({
  type: navigator.onLine ? 'unknown' : 'none',
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
});

const CHANGES = ['online', 'offline'];

/** Calls the listener at each change of the device's connection. */
export function onNetworkEvent(listener: (event: NetworkEvent) => void): () => void {
  const tell = () => listener(state());
  for (const change of CHANGES) window.addEventListener(change, tell);
  return () => {
    for (const change of CHANGES) window.removeEventListener(change, tell);
  };
}

export const getNetworkState = async (): Promise<NetworkEvent> => state();
