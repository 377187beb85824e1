import type { ImperativeRouter } from 'expo-router';
import { useRef, useState } from 'react';
import type { FocusContext, FocusHabitRef, FocusMode, FocusSession } from '@/domain/focus/focusRecords';
import type { Task } from '@/domain/tasks/task';
import type { Translate } from '@/i18n';
import { completionReport, type ReportedTask, reportParams } from '@/services/focus/completionReport';
import { useFocusStore } from '@/store/focus/focus';
import { registerFocusCompletionPayload } from '@/store/focus/focusCompletion';
import { saveSessionSummary } from '@/sync/focus/focusRecordEdit';
import type { SafeSetTimeout } from './useManagedTimeouts';

/** Who takes what the user says: the chat, or the screen for quick thoughts. */
export type ChatPath = '/chat' | '/quick-thought';

const HAND_OFF_MS = 100;
const BREAK_AFTER_MS = 500;

interface FocusCompletionOptions {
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

  const close = () => {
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
    },
    closeDialog: () => setShowCompletionDialog(false),
    /** The session may have got its id only with its end. */
    persistSessionId: (context?: FocusContext) =>
      setCompletionSessionId(context?.session?.id ?? activeSession?.id ?? null),

    handleCompletionSubmit(summary: string): void {
      // Another session may run by now.
      const sessionId = completionSessionId ?? activeSession?.id;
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
