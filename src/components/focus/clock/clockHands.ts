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
