import { convertTaskToContextSummary } from '@/domain/focus/taskSummary';
import { type CachedFocusContext, saveFocusContextCache } from '@/services/focus/focusContextStorage';
import { serviceTime } from './focusClock';
import type { FocusStoreState } from './focusState';

/** How things stand on this device. */
export function contextOf(state: FocusStoreState): CachedFocusContext {
  const { currentTask, currentHabit, activeSession: session, timeOffset } = state;
  return {
    currentTask: currentTask && convertTaskToContextSummary(currentTask),
    currentHabit,
    session,
    serverNow: serviceTime(state),
    timeOffset,
  };
}

/** A start without a network goes on from here. */
export const keepForRestart = (state: FocusStoreState): void => void saveFocusContextCache(contextOf(state));
