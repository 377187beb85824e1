export type ClockStage = 'hour' | 'minute';

/** The clock's face is a square of this size, drawn from its centre. */
export const FACE_SIZE = 250;
export const FACE_CENTRE = FACE_SIZE / 2;

/** Where on the face a finger counts, measured from the centre. */
const BAND = { from: 30, to: 135 };

/** The hours stand in two rings, the morning's around the afternoon's. */
const RINGS = { morning: 93, afternoon: 59 };
const BETWEEN_RINGS = (RINGS.morning + RINGS.afternoon) / 2;

/** The hour or minute under a finger, or null outside the band. */
export function clockValueAt(x: number, y: number, stage: ClockStage): number | null {
  const [dx, dy] = [x - FACE_CENTRE, y - FACE_CENTRE];
  const distance = Math.hypot(dx, dy);
  if (distance < BAND.from || distance > BAND.to) return null;

  const degrees = ((Math.atan2(dy, dx) * 180) / Math.PI + 90 + 360) % 360;
  if (stage === 'minute') return Math.round(degrees / 6) % 60;
  return (Math.round(degrees / 30) % 12) + (distance < BETWEEN_RINGS ? 12 : 0);
}

/** The point of the face that stands for a value; hours 0 and 12 and minute 0 are at the top. */
export function clockPoint(value: number, stage: ClockStage): { x: number; y: number } {
  const radius = stage === 'hour' && value >= 12 ? RINGS.afternoon : RINGS.morning;
  const degrees = stage === 'hour' ? (value % 12) * 30 : value * 6;
  const angle = ((degrees - 90) * Math.PI) / 180;
  return { x: FACE_CENTRE + radius * Math.cos(angle), y: FACE_CENTRE + radius * Math.sin(angle) };
}
