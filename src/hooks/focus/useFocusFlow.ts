import { router } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { TimerConfigs } from '@/domain/focus/focusRecords';
import { useFocusActions, useFocusStore } from '@/store/focus/focus';
import { useFocusCompletion } from './useFocusCompletion';
import { useFocusCompletionHandlers } from './useFocusCompletionHandlers';
import { useFocusDialogs } from './useFocusDialogs';
import { useFocusModeSwitch } from './useFocusModeSwitch';
import { useFocusSubtasks } from './useFocusSubtasks';
import type { useFocusTarget } from './useFocusTarget';
import { useFocusTimerRuntime } from './useFocusTimerRuntime';
import { useLetGoOfFinished } from './useLetGoOfFinished';
import { useManagedTimeouts } from './useManagedTimeouts';
import { useTodayFocusData } from './useTodayFocusData';

interface Options {
  target: ReturnType<typeof useFocusTarget>;
  timerConfigs: TimerConfigs;
  isScreenFocused: boolean;
  isActing: boolean;
}

/**
 * The way of a session on the focus tab: good words, the work, what was done, a break, and the next one. Several focus
 * screens may lie over each other and show the one timer; `useIsActingFocusScreen` says which of them deals with its
 * end, speaks and plays the sound.
 */
export function useFocusFlow({ target, timerConfigs, isScreenFocused, isActing }: Options) {
  const { t } = useLocalization();
  const timerState = useFocusStore((state) => state.timerState);
  const currentMode = useFocusStore((state) => state.currentMode);
  const activeSession = useFocusStore((state) => state.activeSession);
  const completionHandled = useFocusStore((state) => state.completionHandled);
  const subtaskRefreshTrigger = useFocusStore((state) => state.subtaskRefreshTrigger);
  const actions = useFocusActions();
  const { startTimer } = actions;
  const { todayFocusData, forceRefreshToday } = useTodayFocusData();
  const { safeSetTimeout, clearAllTimeouts } = useManagedTimeouts();
  const handlingRef = useRef(false);
  const switchMode = useFocusModeSwitch(handlingRef);
  const steps = useFocusSubtasks({ currentTask: target.task, subtaskRefreshTrigger });
  const { fullTaskDetail } = steps;
  const shared = { t, router, safeSetTimeout, fullTaskDetail, currentTask: target.task };
  const dialogs = useFocusDialogs({ ...shared, speakPepTalk: true });
  const completion = useFocusCompletion({
    ...shared,
    ...steps,
    activeSession,
    currentHabit: target.habit,
    currentFocusTitle: target.title,
    switchMode,
    startTimer,
    autoStartBreaksEnabled: todayFocusData.settings.autoStartBreaks,
  });
  useLetGoOfFinished(target.task, timerState === 'idle' && !completion.showCompletionDialog);
  const { handleTimerComplete, handleEarlyComplete } = useFocusCompletionHandlers({
    handlingRef,
    completionHandled,
    activeSession,
    currentMode,
    timerConfigs,
    focusSettings: todayFocusData.settings,
    markCompletionHandled: actions.markCompletionHandled,
    openCompletionDialog: completion.openCompletionDialog,
    finishTimer: actions.finishTimer,
    persistCompletionSessionId: completion.persistSessionId,
    forceRefreshToday,
    openBreakEnd: dialogs.openBreakEnd,
    closeBreakEnd: dialogs.closeBreakEnd,
    switchMode,
    startTimer,
    safeSetTimeout,
    getTimeLeft: () => useFocusStore.getState().timeLeft,
  });
  useFocusTimerRuntime({
    timerState,
    isActing,
    tick: actions.tick,
    onComplete: () => void handleTimerComplete(),
    setIdle: () => actions.setTimerState('idle'),
  });

  const arrive = useEffectEvent(() => {
    if (completion.shouldPrepareNextFocusRef.current) {
      completion.shouldPrepareNextFocusRef.current = false;
      switchMode('focus');
    }
    void forceRefreshToday();
  });
  const leave = useEffectEvent(() => {
    dialogs.closeAll();
    handlingRef.current = false;
    clearAllTimeouts();
  });
  useEffect(() => {
    if (!isScreenFocused) return;
    arrive();
    return () => leave();
  }, [isScreenFocused]);

  return {
    timerState,
    currentMode,
    activeSession,
    steps,
    dialogs,
    completion,
    switchMode,
    endEarly: () => void handleEarlyComplete(),
    reset: actions.resetTimer,
    /** The good words are over. */
    begin(): void {
      dialogs.closePepTalk();
      handlingRef.current = false;
      void startTimer();
    },
    toggle(): void {
      const isWork = currentMode === 'focus' || currentMode === 'countup';
      if (timerState === 'running') void actions.pauseTimer();
      else if (timerState === 'idle' && isWork) void dialogs.openPepTalk();
      else void startTimer();
    },
  };
}
