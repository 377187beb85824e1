import { pointAt, pointText } from './clock/clockShapes';
import { angleOf } from './clock/dialRules';

/** The face is a square of this size, drawn from its centre; one turn is an hour. */
export const FACE_SIZE = 280;
export const FACE_CENTRE = FACE_SIZE / 2;
export const RING_RADIUS = 109;

/** Where on the face a finger counts, measured from the centre. */
const BAND = { from: 30, to: 135 };

/** The minutes under a finger, 1 to 60, or null outside the band. */
export function minutesAt(x: number, y: number): number | null {
  const distance = Math.hypot(x - FACE_CENTRE, y - FACE_CENTRE);
  if (distance < BAND.from || distance > BAND.to) return null;
  return Math.round(angleOf(x, y, FACE_CENTRE) / 6) % 60 || 60;
}

/** The ring from 12 o'clock on, as far as the minutes reach. */
export function arcPath(minutes: number): string {
  if (minutes <= 0) return '';
  // One arc can't close a circle.
  if (minutes >= 60) return `M ${pointOf(0)} ${arcTo(30)} ${arcTo(60)}`;
  return `M ${pointOf(0)} ${arcTo(minutes, minutes > 30)}`;
}

const arcTo = (minutes: number, isLarge = false) =>
  `A ${RING_RADIUS} ${RING_RADIUS} 0 ${Number(isLarge)} 1 ${pointOf(minutes)}`;

const pointOf = (minutes: number) => pointText(pointAt(FACE_CENTRE, RING_RADIUS, minutes * 6));
