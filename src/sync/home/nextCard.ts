import { getTodayString } from '@/domain/calendar/dateKeys';
import { isHabitDone } from '@/domain/habits/habit';
import { type ActionCard, isCareOver, type NextActionCardResult, sourceOf } from '@/domain/home/actionCard';
import { isAppActive, onAppActive } from '@/platform/appState';
import { clock, pause } from '@/platform/clock';
import { fetchNextActionCard, isCardLimit } from '@/services/home/actionCards';
import { onServiceRecovered } from '@/services/reachability';
import { useHabitListStore } from '@/store/habits/habitList';
import { useActionCardFocusStore } from '@/store/home/actionCards';
import { useSettingsStore } from '@/store/shell/settingsStore';
import { useTaskListStore } from '@/store/tasks/taskList';
import { whenReadBack } from '@/sync/readBack';
import { requestQueue } from '@/sync/requestQueue';
import { isDeleted } from '@/sync/tasks/deletedTasks';
import { usersWork } from '@/sync/usersWork';

const CHECK_EVERY_MS = 300_000;
const WRITES_MS = 5000;
/** The service may not hear of it for long. */
const MOST_TRIES = 3;

/** Asks for a new card, and resolves to what has prevented it. While one is on its way, it does nothing. */
export async function generateNextCard(): Promise<unknown> {
  const { deckLoading, doneCardIds, setDeckLoading, setNextCard, setLimitReachedOn } = deck();
  if (deckLoading) return null;
  const isStillThere = usersWork();
  setDeckLoading(true);
  try {
    const { energy = null, ...next } = await fetchOpenCard(doneCardIds);
    if (!isStillThere()) return null;
    setNextCard({ ...next, energy, receivedAt: clock.now() });
    setLimitReachedOn(null);
    return null;
  } catch (error) {
    if (isStillThere() && isCardLimit(error)) setLimitReachedOn(getTodayString());
    return error;
  } finally {
    setDeckLoading(false);
  }
}

/** What the user has finished or deleted while its card was on the way is not what comes next. */
async function fetchOpenCard(doneCardIds: string[]): Promise<NextActionCardResult> {
  for (let tries = 1; ; tries++) {
    await sendWhatIsDone();
    const next = await fetchNextActionCard(doneCardIds);
    if (tries === MOST_TRIES || !isOver(next.card)) return next;
  }
}

/** Else the service would choose what the user has just ticked or put off. */
async function sendWhatIsDone(): Promise<void> {
  const end = clock.now() + WRITES_MS;
  await requestQueue.flush({ timeoutMs: WRITES_MS });
  while (requestQueue.getSnapshot().some(({ isBeingSent }) => isBeingSent) && clock.now() < end)
    await pause(50);
}

/** Asks for a card when there is none, unless the day's last one has been seen. */
export function bringCard(): void {
  const { nextCard, limitReachedOn } = deck();
  if (!nextCard && limitReachedOn !== getTodayString()) void generateNextCard();
}

/** The card is done, put off or out of date: the next one takes its place. */
export function leaveCard(cardId: string): void {
  const { nextCard, setNextCard } = deck();
  if (nextCard?.card.cardId === cardId) setNextCard(null);
  bringCard();
}

/** Sees to it that a fresh card is there whenever the user asks what is next. */
export function keepNextCardReady(): () => void {
  let isOver = false;
  const check = () => {
    if (isOver) return;
    look();
    const { nextCard, setNextCard, clearDoneCards } = deck();
    if (nextCard && nextCard.date !== getTodayString()) {
      setNextCard(null);
      clearDoneCards();
    } else if (nextCard?.receivedAt && isCareOver(nextCard.card, nextCard.receivedAt, clock.now())) {
      setNextCard(null);
    }
    bringCard();
  };
  /** The card whose task or habit was open at the last look. */
  let openCardId: string | null = null;
  const look = () => {
    const { nextCard, setNextCard } = deck();
    const card = nextCard?.card;
    if (!card) return;
    const source = openSource(card);
    if (source) {
      openCardId = card.cardId;
      const { title } = source;
      if (title !== card.title) setNextCard({ ...nextCard, card: { ...card, title } });
    }
    // What was finished or deleted elsewhere is not what comes next.
    else if (openCardId === card.cardId) leaveCard(card.cardId);
  };
  let language = languageOfCards();
  /** The held card keeps its words, and the next one comes in the language that the service has heard of. */
  const followLanguage = () => {
    const next = languageOfCards();
    if (!next || next === language) return;
    language = next;
    const { nextCard } = deck();
    if (nextCard) leaveCard(nextCard.card.cardId);
  };
  void whenReadBack(useActionCardFocusStore, useTaskListStore, useHabitListStore).then(check);
  const timer = clock.setInterval(() => isAppActive() && check(), CHECK_EVERY_MS);
  const endings = [
    onAppActive(check),
    onServiceRecovered(check),
    useSettingsStore.subscribe(followLanguage),
    ...[useActionCardFocusStore, useTaskListStore, useHabitListStore].map((store) => store.subscribe(look)),
  ];
  return () => {
    isOver = true;
    clock.clearInterval(timer);
    for (const end of endings) end();
  };
}

/** Null while the service has yet to hear of the user's choice. */
function languageOfCards(): string | null {
  const { settings, dirtySyncedKeys } = useSettingsStore.getState();
  return dirtySyncedKeys.preferredLanguage ? null : settings.preferredLanguage;
}

/** The task or habit that the card is about, while there is something to do of it. */
function openSource(card: ActionCard): { title: string } | undefined {
  const { taskId, habitId } = sourceOf(card);
  if (taskId !== undefined)
    return useTaskListStore.getState().incompleteTasks.find(({ id }) => id === taskId);
  return useHabitListStore.getState().habits.find((habit) => habit.id === habitId && !isHabitDone(habit));
}

/** Whether this device knows that nothing of it is left to do; it may not know the card's task at all. */
function isOver(card: ActionCard): boolean {
  const { taskId, habitId } = sourceOf(card);
  if (taskId === undefined)
    return useHabitListStore.getState().habits.some((habit) => habit.id === habitId && isHabitDone(habit));
  const { completedTasks } = useTaskListStore.getState();
  return isDeleted({ id: taskId }) || completedTasks.some(({ id }) => id === taskId);
}

const deck = () => useActionCardFocusStore.getState();
