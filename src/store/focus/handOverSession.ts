import { type FocusSession, TIMER_CONFIGS } from '@/domain/focus/focusRecords';
import { secondsRun } from '@/domain/focus/sessionTime';
import { serviceTime } from './focusClock';
import type { GetFocus, SetFocus } from './focusState';

/** What was worked for less than that goes along to what is chosen next. */
const WORTH_KEEPING_SEC = 60;

/**
 * Called before another task or habit is chosen in the middle of a session. What was worked until now stays with what it
 * was for: the session ends, and the clock keeps the time that is left. Answers what begins a session with that, or
 * null when the one that runs only needs to be told what it is for.
 */
export function handOverSession(set: SetFocus, get: GetFocus): (() => void) | null {
  const { activeSession: held, timerState, timeLeft, actions } = get();
  if (!held || !isWorkFor(held) || secondsRun(held, serviceTime(get())) < WORTH_KEEPING_SEC) return null;
  const { mode } = held;
  void actions.finishTimer();
  const isOver = mode === 'countup' || timeLeft === 0;
  set({
    currentMode: mode,
    timerState: 'idle',
    timeLeft: isOver ? TIMER_CONFIGS[mode].duration : timeLeft,
  });
  return () => {
    if (timerState === 'running') void actions.startTimer();
  };
}

/** One that was begun without a target takes the first that is chosen. */
const isWorkFor = ({ mode, status, taskId, habitId }: FocusSession) =>
  (status === 'RUNNING' || status === 'PAUSED') &&
  (mode === 'focus' || mode === 'countup') &&
  (taskId ?? habitId ?? null) !== null;
