import type { RefObject } from 'react';
import type { FocusMode } from '@/domain/focus/focusRecords';
import { useFocusStore } from '@/store/focus/focus';

/**
 * The way in which a focus screen goes to another mode. A session that was started elsewhere meanwhile, such as by the
 * assistant, stays on the clock.
 */
export function useFocusModeSwitch(handlingRef: RefObject<boolean>) {
  return (mode: FocusMode): void => {
    const { timerState, actions } = useFocusStore.getState();
    if (timerState === 'running' || timerState === 'paused') return;
    actions.setCurrentMode(mode);
    handlingRef.current = false;
  };
}
