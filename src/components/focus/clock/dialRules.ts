import { minuteHandAngle } from './clockHands';

export const MOST_MINUTES = 120;
const DEGREES_PER_MINUTE = 6;

/** The buttons that stand above the dial while it is being set. */
export const MODE_BUTTON = { width: 104, height: 40, gap: 12, above: 58 } as const;
/** A finger needs no better aim than this. */
const SLACK = 10;

interface Finger {
  x: number;
  y: number;
}

/** A length that is being set by a finger, which may wind around the dial more than once. */
export interface DialTurn<Mode extends string = string> {
  minutes: number;
  /** The button under the finger: leaving there picks a mode in place of a length. */
  mode: Mode | null;
  startMinutes: number;
  lastAngle: number;
  /** In degrees since the start, below 0 against the clock. */
  rotation: number;
}

export const clampMinutes = (minutes: number): number => Math.min(MOST_MINUTES, Math.max(1, minutes));

/** The length reaches from the minute hand to the finger. */
export function beginTurn(finger: Finger, size: number, now: Date): DialTurn<never> {
  const angle = angleOf(finger.x, finger.y, size / 2);
  const fromHand = (angle - minuteHandAngle(now) + 360) % 360;
  const minutes = Math.max(1, Math.round(fromHand / DEGREES_PER_MINUTE));
  return { minutes, mode: null, startMinutes: minutes, lastAngle: angle, rotation: 0 };
}

export function turnTo<Mode extends string>(
  turn: DialTurn<Mode>,
  finger: Finger,
  size: number,
  modes: readonly Mode[],
): DialTurn<Mode> {
  const mode = modeAt(finger.x, finger.y, size, modes);
  if (mode) return { ...turn, mode };
  const angle = angleOf(finger.x, finger.y, size / 2);
  const rotation = turn.rotation + shortWay(angle - turn.lastAngle);
  const minutes = clampMinutes(Math.round(turn.startMinutes + rotation / DEGREES_PER_MINUTE));
  return { ...turn, minutes, mode, rotation, lastAngle: angle };
}

/** From 0 up to 360, 0 at twelve o'clock. */
export function angleOf(x: number, y: number, centre: number): number {
  const degrees = (Math.atan2(x - centre, centre - y) * 180) / Math.PI;
  return degrees < 0 ? degrees + 360 : degrees;
}

const shortWay = (change: number) => {
  if (change > 180) return change - 360;
  return change < -180 ? change + 360 : change;
};

/** The mode whose button is under the finger. */
export function modeAt<Mode extends string>(
  x: number,
  y: number,
  size: number,
  modes: readonly Mode[],
): Mode | null {
  const { width, height, gap, above } = MODE_BUTTON;
  if (y < -above - SLACK || y > height - above + SLACK) return null;
  const left = (size - modes.length * width - (modes.length - 1) * gap) / 2;
  const isUnder = (_mode: Mode, place: number) => {
    const start = left + place * (width + gap);
    return x >= start - SLACK && x <= start + width + SLACK;
  };
  return modes.find(isUnder) ?? null;
}
