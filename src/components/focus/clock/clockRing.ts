import type { FocusMode } from '@/domain/focus/focusRecords';
import type { FocusTimerState } from '@/store/focus/focusState';
import { FULL_TURN } from './clockShapes';

interface RingInput {
  /** Being set, else null. */
  minutes: number | null;
  timerState: FocusTimerState;
  currentMode: FocusMode;
  timeLeft: number;
  plannedDurationSec: number | null;
}

/** How far the ring reaches from the minute hand on, and what has passed before it; an hour is a full turn. */
export function ringSweeps({ minutes, timerState, currentMode, timeLeft, plannedDurationSec }: RingInput) {
  const secondsLeft = currentMode === 'countup' ? 0 : timeLeft;
  const left = Math.min(FULL_TURN, degrees(minutes === null ? secondsLeft : minutes * 60));
  const isActive = timerState === 'running' || timerState === 'paused';
  const passed = minutes === null && isActive && plannedDurationSec ? plannedDurationSec - timeLeft : 0;
  return { left, passed: Math.min(degrees(Math.max(0, passed)), Math.max(0, FULL_TURN - left)) };
}

const degrees = (seconds: number) => seconds / 10;
