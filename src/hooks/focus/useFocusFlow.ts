import { router } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { TimerConfigs } from '@/domain/focus/focusRecords';
import type { ReportedTask } from '@/services/focus/completionReport';
import { useFocusActions, useFocusStore } from '@/store/focus/focus';
import { type ChatPath, useFocusCompletion } from './useFocusCompletion';
import { useFocusCompletionHandlers } from './useFocusCompletionHandlers';
import { useFocusDialogs } from './useFocusDialogs';
import { useFocusModeSwitch } from './useFocusModeSwitch';
import { useFocusSubtasks } from './useFocusSubtasks';
import type { FocusTargetInView } from './useFocusTarget';
import { useFocusTimerRuntime } from './useFocusTimerRuntime';
import { useLetGoOfFinished } from './useLetGoOfFinished';
import { useManagedTimeouts } from './useManagedTimeouts';
import { useTodayFocusData } from './useTodayFocusData';

export interface FocusFlowOptions {
  target: FocusTargetInView;
  /** What a finished session is said to have been for, where that is not simply the target. */
  reported?: ReportedWork;
  /** Good words come before the work begins. */
  hasPepTalk?: boolean;
  /** Who hears of a finished session, and of somebody who is stuck. */
  chatPathname?: ChatPath;
  timerConfigs: TimerConfigs;
  isScreenFocused: boolean;
  isActing: boolean;
}

export interface ReportedWork {
  task: ReportedTask | null;
  habit: FocusTargetInView['habit'];
  title: string | undefined;
}

/**
 * The way of a session on a focus screen: good words, the work, what was done, a break, and the next one. Several focus
 * screens may lie over each other and show the one timer; `useIsActingFocusScreen` says which of them deals with its
 * end, speaks and plays the sound.
 */
export function useFocusFlow({ target, reported = target, ...options }: FocusFlowOptions) {
  const { timerConfigs, isScreenFocused, isActing, hasPepTalk = false, chatPathname } = options;
  const { t } = useLocalization();
  const timerState = useFocusStore((state) => state.timerState);
  const currentMode = useFocusStore((state) => state.currentMode);
  const activeSession = useFocusStore((state) => state.activeSession);
  const completionHandled = useFocusStore((state) => state.completionHandled);
  const subtaskRefreshTrigger = useFocusStore((state) => state.subtaskRefreshTrigger);
  const actions = useFocusActions();
  const { startTimer } = actions;
  /** What begins by itself gives way to what another device has begun meanwhile. */
  const startNext = async () => {
    if (useFocusStore.getState().timerState === 'idle') await startTimer();
  };
  const { todayFocusData, forceRefreshToday } = useTodayFocusData();
  const { safeSetTimeout, clearAllTimeouts } = useManagedTimeouts();
  const handlingRef = useRef(false);
  const switchMode = useFocusModeSwitch(handlingRef);
  const steps = useFocusSubtasks({ currentTask: target.task, subtaskRefreshTrigger });
  const { fullTaskDetail } = steps;
  const shared = { t, router, safeSetTimeout, fullTaskDetail };
  const dialogs = useFocusDialogs({
    ...shared,
    currentTask: target.task,
    chatPathname,
    speakPepTalk: hasPepTalk,
  });
  const completion = useFocusCompletion({
    ...shared,
    ...steps,
    isActing,
    activeSession,
    currentTask: reported.task,
    currentHabit: reported.habit,
    currentFocusTitle: reported.title,
    completionPathname: chatPathname,
    switchMode,
    startTimer: startNext,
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
    startTimer: startNext,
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

  // Also one that was begun on another device.
  const goOn = useEffectEvent(dialogs.closeBreakEnd);
  useEffect(() => {
    if (timerState === 'running') goOn();
  }, [timerState]);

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
      else if (timerState === 'idle' && isWork && hasPepTalk) void dialogs.openPepTalk();
      else void startTimer();
    },
  };
}
