import { clock } from '@/platform/clock';

/** From 20 to 31 December, by the device's calendar. */
export function isChristmasSeason(): boolean {
  const today = new Date(clock.now());
  return today.getMonth() === 11 && today.getDate() >= 20;
}

/** From 25 October to 7 November. */
export function isHalloweenSeason(date = new Date(clock.now())): boolean {
  const day = date.getDate();
  return (date.getMonth() === 9 && day >= 25) || (date.getMonth() === 10 && day <= 7);
}
