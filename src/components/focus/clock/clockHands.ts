/** Where a clock's hands point, in degrees clockwise from twelve o'clock. */

export const minuteHandAngle = (time: Date): number => (time.getMinutes() + time.getSeconds() / 60) * 6;

export const hourHandAngle = (time: Date): number => ((time.getHours() % 12) + time.getMinutes() / 60) * 30;

/** How long the hand swings to the next second; then it rests. */
export const SWING_MS = 280;

/** The second hand at that instant. With less motion it is at its next mark at once. */
export function secondHandAngle(instant: number, isStill: boolean): number {
  'worklet';
  const ofMinute = instant % 60_000;
  const second = Math.floor(ofMinute / 1000);
  const swung = isStill ? 1 : Math.min(1, (ofMinute - second * 1000) / SWING_MS);
  return (second - (1 - swung) ** 3) * 6;
}

/** A hand this near to six or twelve o'clock, in degrees, lies over digits there. */
const REACH = { minuteHand: 45, hourHand: 32 };
/** Digits with hours are wider. */
const REACH_OF_HOURS = 56;

/** Where the digits can be read: below the middle, unless a hand lies there. Above it only the long hand reaches them. */
export function readoutSide(time: Date, hasHours: boolean): 'above' | 'below' {
  const minuteHand = minuteHandAngle(time);
  const covers = (angle: number, middle: number, reach: number) =>
    Math.abs(((angle - middle + 540) % 360) - 180) < reach;
  const isCovered =
    covers(minuteHand, 180, hasHours ? REACH_OF_HOURS : REACH.minuteHand) ||
    covers(hourHandAngle(time), 180, REACH.hourHand);
  return isCovered && !covers(minuteHand, 0, REACH.minuteHand) ? 'above' : 'below';
}
