import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

export interface NetworkEvent {
  /** The connection's type in lower case, such as "wifi", "cellular", "none" or "unknown". */
  type: string;
  isConnected?: boolean;
  isInternetReachable?: boolean;
}

const named = (state: {
  type?: string;
  isConnected?: boolean;
  isInternetReachable?: boolean;
}): NetworkEvent => ({
  type: (state.type ?? 'unknown').toLowerCase(),
  isConnected: state.isConnected,
  isInternetReachable: state.isInternetReachable,
});

/** Calls the listener at each change of the device's connection; throws where the platform has no such events. */
export function onNetworkEvent(listener: (event: NetworkEvent) => void): () => void {
  const subscription = addNetworkStateListener((state) => listener(named(state)));
  return () => subscription.remove();
}

export async function getNetworkState(): Promise<NetworkEvent> {
  return named(await getNetworkStateAsync());
}
