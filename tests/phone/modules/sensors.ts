import type { Device } from '../device';

const sensor = { setUpdateInterval: async () => {}, isAvailableAsync: async () => true };

/** What measures the phone's own moves, what lets it be felt and what keeps it lit. */
export const sensors = (device: Device) => ({
  ExponentAccelerometer: { ...sensor },
  ExponentDeviceMotion: { ...sensor, Gravity: 9.80665 },
  // The sensors' library looks for all of them at once.
  ExpoBarometer: { ...sensor },
  ExpoLightSensor: { ...sensor },
  ExponentGyroscope: { ...sensor },
  ExponentMagnetometer: { ...sensor },
  ExponentMagnetometerUncalibrated: { ...sensor },
  ExponentPedometer: {},
  ExpoHaptics: {
    impactAsync: async () => {},
    selectionAsync: async () => {},
    notificationAsync: async () => {},
    performHapticsAsync: async () => {},
  },
  Vibration: { vibrate: () => {}, vibrateByPattern: () => {}, cancel: () => {} },
  ExpoKeepAwake: {
    activate: async (tag: string) => void device.awakeFor.add(tag),
    deactivate: async (tag: string) => void device.awakeFor.delete(tag),
  },
});
