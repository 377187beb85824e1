import { getIpAddressAsync, isAirplaneModeEnabledAsync } from 'expo-network';

export const getIpAddress = (): Promise<string> => getIpAddressAsync();

export const isAirplaneModeOn = (): Promise<boolean> => isAirplaneModeEnabledAsync();
