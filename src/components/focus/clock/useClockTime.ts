import { useSyncExternalStore } from 'react';
import { clock } from '@/platform/clock';
import { eachSecond } from '@/platform/eachSecond';
import { useFocusStore } from '@/store/focus/focus';

export interface ClockTime {
  /** A whole second. */
  now: number;
  /** Of the focus timer, in seconds. */
  timeLeft: number;
  plannedDurationSec: number | null;
}

/** What a clock shows, new with each second while somebody sees it. */
export const useClockTime = (isSeen: boolean): ClockTime =>
  useSyncExternalStore(isSeen ? followTime : standStill, readTime);

function followTime(listener: () => void): () => void {
  const endings = [eachSecond(listener), useFocusStore.subscribe(listener)];
  return () => {
    for (const end of endings) end();
  };
}

const standStill = () => () => {};

let last: ClockTime = { now: 0, timeLeft: 0, plannedDurationSec: null };

/** The same record as long as nothing in it has changed. */
function readTime(): ClockTime {
  const { timeLeft, activeSession } = useFocusStore.getState();
  const now = Math.floor(clock.now() / 1000) * 1000;
  const plannedDurationSec = activeSession?.plannedDurationSec ?? null;
  const isSame =
    now === last.now && timeLeft === last.timeLeft && plannedDurationSec === last.plannedDurationSec;
  if (!isSame) last = { now, timeLeft, plannedDurationSec };
  return last;
}
