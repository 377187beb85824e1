import type { ImperativeRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FocusContext, FocusHabitRef, FocusMode, FocusSession } from '@/domain/focus/focusRecords';
import type { Task } from '@/domain/tasks/task';
import type { Translate } from '@/i18n';
import { completionReport, type ReportedTask, reportParams } from '@/services/focus/completionReport';
import { useFocusActions, useFocusStore } from '@/store/focus/focus';
import { registerFocusCompletionPayload } from '@/store/focus/focusCompletion';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { saveSessionSummary } from '@/sync/focus/focusRecordEdit';
import type { SafeSetTimeout } from './useManagedTimeouts';

/** Who takes what the user says: the chat, or the screen for quick thoughts. */
export type ChatPath = '/chat' | '/quick-thought';

const HAND_OFF_MS = 100;
const BREAK_AFTER_MS = 500;

interface FocusCompletionOptions {
  /** Of several focus screens only one asks. */
  isActing: boolean;
  activeSession: FocusSession | null;
  currentTask: ReportedTask | null;
  currentHabit: Pick<FocusHabitRef, 'id' | 'title'> | null;
  currentFocusTitle?: string;
  currentSubtask: Task | null;
  fullTaskDetail: Task | null;
  allSubtasks: Task[];
  t: Translate;
  router: Pick<ImperativeRouter, 'push'>;
  switchMode(mode: FocusMode): void;
  startTimer(): Promise<void>;
  autoStartBreaksEnabled: boolean;
  safeSetTimeout: SafeSetTimeout;
  completionPathname?: ChatPath;
}

/** Asks after a session what was done, keeps the answer with the session and tells the assistant. */
export function useFocusCompletion(options: FocusCompletionOptions) {
  const { activeSession, t, router, switchMode, safeSetTimeout, completionPathname = '/chat' } = options;
  const { keepQuestion } = useFocusActions();
  const unanswered = useFocusStore((state) => state.unanswered?.startedAt);
  const [showCompletionDialog, setShowCompletionDialog] = useState(false);
  const [isSubmittingCompletion, setIsSubmittingCompletion] = useState(false);
  const [completionSessionId, setCompletionSessionId] = useState<number | null>(null);
  const [askedAbout, setAskedAbout] = useState<string>();
  const [completionSessionDuration, setCompletionSessionDuration] = useState(0);
  /** The break that follows a report is over once the user comes back. */
  const shouldPrepareNextFocusRef = useRef(false);

  /** A note was written on another device, or the next session has begun. */
  const isAnsweredElsewhere = showCompletionDialog && unanswered !== askedAbout;

  /** What was asked before a restart, or ran out while no focus screen was open. */
  const untold = useFocusStore(({ question, unanswered: last, timerState, activeSession: held }) =>
    question && timerState === 'idle' && !held && last?.startedAt === question.startedAt ? question : null,
  );
  const isUntold = options.isActing && !showCompletionDialog && untold !== null;
  const askNow = useEffectEvent(() => {
    if (!untold) return;
    setCompletionSessionDuration(untold.seconds);
    setAskedAbout(untold.startedAt);
    setShowCompletionDialog(true);
  });
  useEffect(() => {
    if (isUntold) askNow();
  }, [isUntold]);

  /** By its start, where the session was ended before this screen was there. */
  const idOfAsked = () => {
    const { unanswered: last } = useFocusStore.getState();
    const record = useFocusHistoryStore.getState().records.find(({ createdAt }) => createdAt === askedAbout);
    return record?.id ?? (last?.startedAt === askedAbout ? last?.id : undefined);
  };

  const close = () => {
    keepQuestion(null);
    setShowCompletionDialog(false);
    setCompletionSessionId(null);
  };

  return {
    showCompletionDialog,
    isAnsweredElsewhere,
    isSubmittingCompletion,
    completionSessionId,
    completionSessionDuration,
    shouldPrepareNextFocusRef,
    setIsSubmittingCompletion,
    setCompletionSessionDuration,

    openCompletionDialog(sessionId: number | null, seconds: number): void {
      setCompletionSessionId(sessionId);
      setCompletionSessionDuration(seconds);
      setAskedAbout(activeSession?.startedAt);
      setShowCompletionDialog(true);
      if (activeSession) keepQuestion({ startedAt: activeSession.startedAt, seconds });
    },
    /** The session may have got its id only with its end. */
    persistSessionId: (context?: FocusContext) =>
      setCompletionSessionId(context?.session?.id ?? activeSession?.id ?? null),

    handleCompletionSubmit(summary: string): void {
      // Another session may run by now.
      const sessionId = completionSessionId ?? idOfAsked() ?? activeSession?.id;
      if (sessionId === undefined) {
        console.log('[Focus] No session ID available for saving summary');
        return;
      }
      close();
      shouldPrepareNextFocusRef.current = true;
      void saveSessionSummary(sessionId, summary);
      switchMode('shortBreak');
      setIsSubmittingCompletion(false);
      const report = completionReport({
        title: options.currentFocusTitle || t('focus.task_placeholder'),
        summary,
        seconds: completionSessionDuration,
        task: options.currentTask,
        habit: options.currentHabit,
        fullTaskDetail: options.fullTaskDetail,
        currentSubtask: options.currentSubtask,
        allSubtasks: options.allSubtasks,
      });
      const params = reportParams(report, registerFocusCompletionPayload(report));
      safeSetTimeout(() => router.push({ pathname: completionPathname, params }), HAND_OFF_MS);
    },

    handleCompletionClose(): void {
      close();
      if (activeSession) return;
      const isBreakDue = options.autoStartBreaksEnabled && !isAnsweredElsewhere;
      switchMode(isBreakDue ? 'shortBreak' : 'focus');
      if (isBreakDue) safeSetTimeout(() => void options.startTimer(), BREAK_AFTER_MS);
    },
  };
}
