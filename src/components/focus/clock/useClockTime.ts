import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';
import { useFocusStore } from '@/store/focus';

export interface ClockTime {
  /** A whole second. */
  now: number;
  /** Of the focus timer, in seconds. */
  timeLeft: number;
  plannedDurationSec: number | null;
}

/** What a clock shows, new with each second while somebody sees it. */
export function useClockTime(isSeen: boolean): ClockTime {
  const [time, setTime] = useState(readTime);
  useEffect(() => {
    if (!isSeen) return;
    const renew = () => setTime((last) => (isSame(last, readTime()) ? last : readTime()));
    let timer: ReturnType<typeof clock.setTimeout>;
    // With the second hand, and never later and later.
    const wait = () => {
      timer = clock.setTimeout(beat, 1000 - (clock.now() % 1000));
    };
    const beat = () => {
      renew();
      wait();
    };
    beat();
    const unsubscribe = useFocusStore.subscribe(renew);
    return () => {
      unsubscribe();
      clock.clearTimeout(timer);
    };
  }, [isSeen]);
  return time;
}

function readTime(): ClockTime {
  const { timeLeft, activeSession } = useFocusStore.getState();
  const now = Math.floor(clock.now() / 1000) * 1000;
  return { now, timeLeft, plannedDurationSec: activeSession?.plannedDurationSec ?? null };
}

const isSame = (one: ClockTime, other: ClockTime) =>
  one.now === other.now &&
  one.timeLeft === other.timeLeft &&
  one.plannedDurationSec === other.plannedDurationSec;
