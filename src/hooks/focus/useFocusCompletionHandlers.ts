import type { RefObject } from 'react';
import type { FocusContext, FocusMode, FocusSession, TimerConfigs } from '@/domain/focus/focusRecords';
import type { FocusSettings } from '@/domain/settings/appSettings';
import { vibrateForEnd } from '@/services/focus/completionFeedback';
import type { SafeSetTimeout } from './useManagedTimeouts';

const BREAK_END_SHOWN_MS = 2000;
const START_AFTER_MS = 500;

interface CompletionHandling {
  /** An end is being dealt with. The screen clears it when it loses the focus and when a session starts. */
  handlingRef: RefObject<boolean>;
  completionHandled: boolean;
  activeSession: FocusSession | null;
  currentMode: FocusMode;
  timerConfigs: TimerConfigs;
  focusSettings: FocusSettings;
  markCompletionHandled(): void;
  openCompletionDialog(sessionId: number | null, seconds: number): void;
  finishTimer(): Promise<FocusContext>;
  persistCompletionSessionId(context?: FocusContext): void;
  forceRefreshToday(force?: boolean): Promise<void>;
  openBreakEnd(): void;
  closeBreakEnd(): void;
  switchMode(mode: FocusMode): void;
  startTimer(): Promise<void>;
  safeSetTimeout: SafeSetTimeout;
  getTimeLeft(): number;
}

/** What a focus screen does when a session has run out, or when the user ends it. */
export function useFocusCompletionHandlers(handling: CompletionHandling) {
  const { handlingRef, completionHandled, activeSession, focusSettings } = handling;
  const mode = activeSession?.mode ?? handling.currentMode;
  const isBreak = mode === 'shortBreak' || mode === 'longBreak';
  const plannedSec = activeSession?.plannedDurationSec ?? handling.timerConfigs[mode].duration;

  async function endWork(seconds: number): Promise<void> {
    handling.openCompletionDialog(activeSession?.id ?? null, seconds);
    try {
      handling.persistCompletionSessionId(await handling.finishTimer());
      void handling.forceRefreshToday(true);
    } catch (error) {
      console.log('[Focus] Finish focus session failed:', error);
      handling.persistCompletionSessionId();
    }
  }

  async function endBreak(): Promise<void> {
    try {
      await handling.finishTimer();
    } catch (error) {
      console.log('[Focus] Finish break session failed:', error);
    }
    handling.openBreakEnd();
    if (!focusSettings.autoStartFocus) return;
    handling.safeSetTimeout(() => {
      handling.closeBreakEnd();
      handling.switchMode('focus');
      handling.safeSetTimeout(() => void handling.startTimer(), START_AFTER_MS);
    }, BREAK_END_SHOWN_MS);
  }

  /** Deals with each end once. */
  async function handle(end: () => Promise<void>): Promise<void> {
    if (handlingRef.current || completionHandled) return;
    handlingRef.current = true;
    handling.markCompletionHandled();
    await end();
    handlingRef.current = false;
  }

  return {
    /** The countdown has reached zero. */
    async handleTimerComplete(): Promise<void> {
      if (!activeSession || mode === 'countup') return;
      await handle(() => (isBreak ? endBreak() : endWork(plannedSec)));
    },
    /** The user is done before that. */
    handleEarlyComplete: (): Promise<void> =>
      handle(() => {
        if (focusSettings.vibrationEnabled) vibrateForEnd();
        if (isBreak) return endBreak();
        const timeLeft = handling.getTimeLeft();
        return endWork(mode === 'countup' ? timeLeft : plannedSec - timeLeft);
      }),
  };
}
