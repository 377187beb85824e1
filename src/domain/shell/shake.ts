export const SHAKE_INTERVAL_MS = 220;
const PAUSE_MS = 1800;

/** How hard a shake must be, in units of standard gravity; a phone at rest reads about 1. */
const THRESHOLDS: Record<string, number> = { high: 2.15, medium: 2.5, low: 3 };

interface Shake {
  reading: { x?: number; y?: number; z?: number };
  sensitivity: string;
  now: number;
  lastShakeAt: number;
}

export function isShake({ reading, sensitivity, now, lastShakeAt }: Shake): boolean {
  const threshold = THRESHOLDS[sensitivity];
  if (threshold === undefined || Math.abs(now - lastShakeAt) < PAUSE_MS) return false;
  return Math.hypot(reading.x ?? 0, reading.y ?? 0, reading.z ?? 0) >= threshold;
}
