import type { WhatsNextEnergy } from './actionCard';

const SEGMENTS = 5;

/** What a body battery of 0 to 100 means for the deck. */
export function energyOf(level: number): WhatsNextEnergy {
  return { level, band: level >= 60 ? 'high' : level >= 30 ? 'medium' : 'low' };
}

/** Which segments of the meter are lit; a little energy lights one. */
export function litSegments(level: number): boolean[] {
  const lit = Math.max(level > 0 ? 1 : 0, Math.round((level / 100) * SEGMENTS));
  return Array.from({ length: SEGMENTS }, (_, index) => index < lit);
}
