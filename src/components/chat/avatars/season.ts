import { clock } from '@/platform/clock';

/** From 20 to 31 December, by the device's calendar. */
export function isChristmasSeason(): boolean {
  const today = new Date(clock.now());
  return today.getMonth() === 11 && today.getDate() >= 20;
}
