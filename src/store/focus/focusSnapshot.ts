import { convertTaskToContextSummary } from '@/domain/focus/taskSummary';
import { type CachedFocusContext, saveFocusContextCache } from '@/services/focus/focusContextStorage';
import { serviceTime } from './focusClock';
import type { FocusStoreState } from './focusState';

/** How things stand on this device. */
export function contextOf(state: FocusStoreState): CachedFocusContext {
  const { currentTask, currentHabit, activeSession: session, timeOffset, unanswered, question } = state;
  return {
    currentTask: currentTask && convertTaskToContextSummary(currentTask),
    currentHabit,
    session,
    serverNow: serviceTime(state),
    timeOffset,
    unanswered,
    question,
  };
}

/** A start without a network goes on from here. What was kept by the last run stays until it was read back. */
export function keepForRestart(state: FocusStoreState): void {
  if (state.question !== undefined) void saveFocusContextCache(contextOf(state));
}
