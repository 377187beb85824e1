import * as Device from 'expo-device';

export interface DeviceInfo {
  brand: string;
  model: string;
  osVersion: string;
  apiLevel: number | null;
}

export function getDeviceInfo(): DeviceInfo {
  return {
    brand: Device.brand ?? 'unknown',
    model: Device.modelName ?? 'unknown',
    osVersion: Device.osVersion ?? 'unknown',
    apiLevel: Device.platformApiLevel ?? null,
  };
}
