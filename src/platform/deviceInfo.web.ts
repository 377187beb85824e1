import type { DeviceInfo } from './deviceInfo';

/** Browsers hide what they run on; their own name and version tell enough. */
export function getDeviceInfo(): DeviceInfo {
  const [browser = 'unknown'] = /(?:Edg|Chrome|Firefox|Version)\/[\d.]+/.exec(navigator.userAgent) ?? [];
  return { brand: 'unknown', model: 'unknown', osVersion: browser, apiLevel: null };
}
