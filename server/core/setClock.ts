import { replaceClock } from '../../src/platform/clock';

/** Tests set the time that the whole service reads, also in the rules that it shares with the app; it goes on from there. */
export function setClock(now: number): void {
  const aheadMs = now - Date.now();
  replaceClock({ now: () => Date.now() + aheadMs });
}
