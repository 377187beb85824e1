// The package's index makes all its sensors.
import Accelerometer from 'expo-sensors/build/Accelerometer';

export interface Reading {
  x?: number;
  y?: number;
  z?: number;
}

/** Readings in units of standard gravity, every `intervalMs`; returns the function that ends them. */
export function onAcceleration(intervalMs: number, listener: (reading: Reading) => void): () => void {
  Accelerometer.setUpdateInterval(intervalMs);
  const subscription = Accelerometer.addListener(listener);
  return () => subscription.remove();
}
