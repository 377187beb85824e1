export interface Reading {
  x?: number;
  y?: number;
  z?: number;
}

const GRAVITY = 9.81;

/** Readings in units of standard gravity, at most every `intervalMs`; returns the function that ends them. */
export function onAcceleration(intervalMs: number, listener: (reading: Reading) => void): () => void {
  let last = 0;
  const onMotion = (event: DeviceMotionEvent) => {
    if (event.timeStamp - last < intervalMs) return;
    last = event.timeStamp;
    const { x, y, z } = event.accelerationIncludingGravity ?? {};
    listener({ x: (x ?? 0) / GRAVITY, y: (y ?? 0) / GRAVITY, z: (z ?? 0) / GRAVITY });
  };
  window.addEventListener('devicemotion', onMotion);
  return () => window.removeEventListener('devicemotion', onMotion);
}
