import { getTodayString } from '@/domain/calendar/dateKeys';
import { type NextActionCard, sourceOf } from '@/domain/home/actionCard';
import { isAppActive, onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { fetchNextActionCard, isCardLimit } from '@/services/home/actionCards';
import { useActionCardFocusStore } from '@/store/home/actionCards';
import { useTaskListStore } from '@/store/tasks/taskList';
import { whenReadBack } from '@/sync/readBack';
import { usersWork } from '@/sync/usersWork';

const CHECK_EVERY_MS = 300_000;

/** Asks for a new card, and resolves to what has prevented it. While one is on its way, it does nothing. */
export async function generateNextCard(): Promise<unknown> {
  const { deckLoading, doneCardIds, setDeckLoading, setNextCard, setLimitReachedOn } = deck();
  if (deckLoading) return null;
  const isStillThere = usersWork();
  setDeckLoading(true);
  try {
    const { energy = null, ...next } = await fetchNextActionCard(doneCardIds);
    if (!isStillThere()) return null;
    setNextCard({ ...next, energy, generatedAt: clock.now() });
    setLimitReachedOn(null);
    return null;
  } catch (error) {
    if (isStillThere() && isCardLimit(error)) setLimitReachedOn(getTodayString());
    return error;
  } finally {
    setDeckLoading(false);
  }
}

/** Asks for a card when there is none, unless the day's last one has been seen. */
export function bringFirstCard(): void {
  const { nextCard, limitReachedOn } = deck();
  if (!nextCard && limitReachedOn !== getTodayString()) void generateNextCard();
}

/** Sees to it that a fresh card is there whenever the user asks what is next. */
export function keepNextCardReady(): () => void {
  let isOver = false;
  const check = () => {
    if (isOver) return;
    const { nextCard, setNextCard, clearDoneCards } = deck();
    if (nextCard && nextCard.date !== getTodayString()) {
      setNextCard(null);
      clearDoneCards();
    }
    bringFirstCard();
  };
  void whenReadBack(useActionCardFocusStore).then(check);
  const timer = clock.setInterval(() => isAppActive() && check(), CHECK_EVERY_MS);
  const endings = [
    onAppActive(check),
    // A task that was finished elsewhere is not what comes next.
    useTaskListStore.subscribe(({ completedTasks }, before) => {
      if (completedTasks === before.completedTasks) return;
      const { nextCard, setNextCard } = deck();
      if (!nextCard || !isFinished(nextCard)) return;
      setNextCard(null);
      bringFirstCard();
    }),
  ];
  return () => {
    isOver = true;
    clock.clearInterval(timer);
    for (const end of endings) end();
  };
}

function isFinished({ card }: NextActionCard): boolean {
  const { taskId } = sourceOf(card);
  return useTaskListStore.getState().completedTasks.some(({ id }) => id === taskId);
}

const deck = () => useActionCardFocusStore.getState();
