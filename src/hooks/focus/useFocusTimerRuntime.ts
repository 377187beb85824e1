import { useEffect, useEffectEvent } from 'react';
import { onAppActive } from '@/platform/appState';
import { keepAwake } from '@/platform/keepAwake';
import type { FocusTimerState } from '@/store/focus/focusState';

interface TimerRuntime {
  timerState: FocusTimerState;
  /** Of several focus screens only one deals with the end of a session. */
  isActing: boolean;
  tick(): void;
  onComplete(): void;
  setIdle(): void;
}

/** What a focus screen does by itself while the timer runs, and when it has run out. */
export function useFocusTimerRuntime({ timerState, isActing, ...newest }: TimerRuntime): void {
  const tick = useEffectEvent(newest.tick);
  const complete = useEffectEvent(() => {
    newest.onComplete();
    newest.setIdle();
  });

  useEffect(() => {
    if (timerState === 'running') tick();
  }, [timerState]);
  useEffect(() => {
    if (isActing && timerState === 'completed') complete();
  }, [isActing, timerState]);
  // A sleeping phone leaves beats out.
  useEffect(() => onAppActive(() => tick()), []);
  useEffect(() => {
    if (isActing && timerState === 'running') return keepAwake('timer-running');
  }, [isActing, timerState]);
}
