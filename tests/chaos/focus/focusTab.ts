import type { FocusMode } from '@/domain/focus/focusRecords';
import { clock } from '@/platform/clock';
import { useFocusStore } from '@/store/focus/focus';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { saveSessionSummary } from '@/sync/focus/focusRecordEdit';

export interface AutoStarts {
  autoStartBreaks: boolean;
  autoStartFocus: boolean;
}

const SHOWN_AFTER_MS = 10;
const BREAK_END_SHOWN_MS = 2000;
const START_AFTER_MS = 500;

/** An open focus tab without its drawing: what `hooks/focus/useFocusFlow` does by itself, and what its dialogs do. */
export function openFocusTab(auto: AutoStarts) {
  const { getState, setState, subscribe } = useFocusStore;
  const { actions } = getState();
  /** Of which session it asks what was done. */
  let question: { id: number; startedAt: string } | null = null;
  const later = (run: () => void, ms: number) => void clock.setTimeout(run, ms);
  const isBreak = (mode: FocusMode) => mode === 'shortBreak' || mode === 'longBreak';

  const switchMode = (mode: FocusMode) => {
    const { timerState } = getState();
    if (timerState !== 'running' && timerState !== 'paused') actions.setCurrentMode(mode);
  };
  const startNext = (mode: FocusMode) => {
    switchMode(mode);
    later(() => getState().timerState === 'idle' && void actions.startTimer(), START_AFTER_MS);
  };

  async function end(): Promise<void> {
    const { activeSession, completionHandled } = getState();
    if (!activeSession || completionHandled) return;
    actions.markCompletionHandled();
    const { id, startedAt, mode } = activeSession;
    if (isBreak(mode)) {
      if (auto.autoStartFocus) later(() => startNext('focus'), BREAK_END_SHOWN_MS);
    } else {
      question = { id, startedAt };
      actions.keepQuestion({ startedAt, seconds: 0 });
    }
    const { session } = await actions.finishTimer();
    if (question?.startedAt === startedAt && session) question.id = session.id;
  }

  function follow(): void {
    const { timerState, activeSession, unanswered, question: kept } = getState();
    // It was asked before a restart, or ran out before the tab was there.
    const isUntold =
      kept && timerState === 'idle' && !activeSession && unanswered?.startedAt === kept.startedAt;
    if (!question && isUntold) {
      const record = useFocusHistoryStore
        .getState()
        .records.find(({ createdAt }) => createdAt === kept.startedAt);
      question = { id: record?.id ?? unanswered.id, startedAt: kept.startedAt };
    }
    if (question && unanswered?.startedAt !== question.startedAt) {
      question = null;
      if (!activeSession) switchMode('focus');
    }
    if (timerState !== 'completed') return;
    if (activeSession?.mode !== 'countup') void end();
    actions.setTimerState('idle');
  }
  subscribe(() => later(follow, SHOWN_AFTER_MS));
  later(follow, SHOWN_AFTER_MS);

  return {
    asks: () => question !== null,
    start(mode: FocusMode, seconds: number): void {
      switchMode(mode);
      if (seconds) setState({ timeLeft: seconds });
      void actions.startTimer();
    },
    end: () => void end(),
    answer(note: string): void {
      if (question) void saveSessionSummary(question.id, note);
      question = null;
      actions.keepQuestion(null);
      switchMode('shortBreak');
    },
    skip(): void {
      question = null;
      actions.keepQuestion(null);
      if (getState().activeSession) return;
      if (auto.autoStartBreaks) startNext('shortBreak');
      else switchMode('focus');
    },
  };
}
