import { useRouter } from 'expo-router';
import { useRef, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { type ActionCard, type ActionCardCompletion, sourceOf } from '@/domain/home/actionCard';
import { useWhileInFront } from '@/hooks/shell/useWhileInFront';
import { failureText } from '@/services/failureText';
import { completeActionCard, decomposeActionCard, nameOf } from '@/services/home/actionCards';
import { useFocusStore } from '@/store/focus/focus';
import { useHabitListStore } from '@/store/habits/habitList';
import { useActionCardFocusStore } from '@/store/home/actionCards';
import { useCompletionPromptStore } from '@/store/tasks/completionPrompt';
import { useTaskListStore } from '@/store/tasks/taskList';
import { startTaskFocusFromList } from '@/sync/focus/startTaskFocusFromList';
import { generateNextCard, leaveCard } from '@/sync/home/nextCard';
import { skipCard } from '@/sync/home/skipWrite';
import { syncIncremental } from '@/sync/syncEngine';
import { findHeldTask } from '@/sync/tasks/heldTasks';
import { usersWork } from '@/sync/usersWork';

type Work = 'done' | 'focus';

/** What the user can do with the next card: each place that shows it has its own `busy`. */
export function useNextCardActions() {
  const router = useRouter();
  const whileInFront = useWhileInFront();
  const { t } = useLocalization();
  const { showError } = useToast();
  const next = useActionCardFocusStore((state) => state.nextCard);
  const [busy, setBusy] = useState<Work | null>(null);
  const isBusy = useRef(false);

  /** Two taps in one moment are one. */
  async function alone(kind: Work, work: () => Promise<void>): Promise<void> {
    isBusy.current = true;
    setBusy(kind);
    try {
      await work();
    } finally {
      isBusy.current = false;
      setBusy(null);
    }
  }

  /** Resolves to false when the service did not take it; the card then stays. */
  async function handleDone(): Promise<boolean> {
    if (!next || isBusy.current) return false;
    let isDone = false;
    await alone('done', async () => {
      const isStillThere = usersWork();
      try {
        const completion = await completeActionCard(nameOf(next));
        showCardCompletionPrompt(next.card);
        useActionCardFocusStore.getState().markCardDone(next.card.cardId);
        leaveCard(next.card.cardId);
        tickSource(completion);
        isDone = true;
      } catch (error) {
        if (isStillThere()) showError(t('errors.operation_failed'), failureText(error));
      }
    });
    return isDone;
  }

  async function handleSkip(): Promise<void> {
    if (!next || isBusy.current) return;
    await alone('done', async () => {
      await skipCard(nameOf(next));
      leaveCard(next.card.cardId);
    });
  }

  async function handleFocus(): Promise<void> {
    if (!next || isBusy.current) return;
    const { card } = next;
    const { taskId, habitId } = sourceOf(card);
    const task = taskId === undefined ? undefined : findHeldTask({ id: taskId });
    const habit = useHabitListStore.getState().habits.find(({ id }) => id === habitId);
    if (task || habit) {
      // The service's answer sets the timer anew.
      const setTimer = () => applyCardDuration(card);
      setTimer();
      const selection = task
        ? startTaskFocusFromList(task, router.navigate)
        : useFocusStore.getState().actions.selectHabit(habit ?? null);
      if (!task) router.navigate('/(app)/(focus)/focus');
      // The store puts the earlier target back by itself.
      selection.then(setTimer, () => undefined);
      return;
    }
    await alone('focus', () => takeIntoDeepFocus(next));
    whileInFront(() => router.push('/deep-focus'));
  }

  /** For whoever asks for a card and has to hear why there is none. */
  async function handleRequest(): Promise<void> {
    const isStillThere = usersWork();
    const failure = await generateNextCard();
    if (failure && isStillThere()) showError(failureText(failure) || t('errors.operation_failed'));
  }

  return { next, card: next?.card ?? null, busy, handleDone, handleSkip, handleFocus, handleRequest };
}

type Next = NonNullable<ReturnType<typeof useActionCardFocusStore.getState>['nextCard']>;

/** Makes it the card that deep focus shows, with the first steps when they can be had. */
export async function takeIntoDeepFocus(next: Next): Promise<void> {
  const { card, date, deckId } = next;
  useActionCardFocusStore.getState().setCurrentCard(card, date, deckId);
  if (sourceOf(card).taskId === undefined || card.subtasks.length > 0) return;
  const steps = await decomposeActionCard(nameOf(next)).catch(() => null);
  const { currentCard, updateCurrentCardSubtasks } = useActionCardFocusStore.getState();
  if (steps && currentCard?.cardId === card.cardId) updateCurrentCardSubtasks(steps);
}

/** Offers to jot down a note on what was done. */
function showCardCompletionPrompt(card: ActionCard): void {
  useCompletionPromptStore.getState().show({ subject: card.title, ...sourceOf(card) });
}

/** The service tells this device nothing of its own change. */
function tickSource(completion: ActionCardCompletion): void {
  const { taskId } = sourceOf(completion);
  if (taskId === undefined) return;
  useTaskListStore.getState().moveTaskToCompleted(taskId);
  // A series goes on with its next task.
  void syncIncremental(['tasks'], undefined, { hasNews: true });
}

/** Sets a timer that rests to the card's minutes. */
function applyCardDuration({ estimatedMinutes }: ActionCard): void {
  const { timerState, activeSession, currentMode, actions } = useFocusStore.getState();
  if (timerState !== 'idle' || activeSession || estimatedMinutes <= 0) return;
  if (currentMode !== 'focus') actions.setCurrentMode('focus');
  useFocusStore.setState({ timeLeft: Math.round(estimatedMinutes) * 60 });
}
