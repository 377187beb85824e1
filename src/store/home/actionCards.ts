import type { ActionCard, ActionCardSubtask, NextActionCard } from '@/domain/home/actionCard';
import { userStore } from '@/store/userStore';

interface ActionCardFocusState {
  /** The card that the deck shows now. */
  nextCard: NextActionCard | null;
  /** Ids of the cards done, oldest first; the service leaves them out. */
  doneCardIds: string[];
  /** A new card is on its way; null until this run has asked for one. */
  deckLoading: boolean | null;
  /** The device's day on which the service had shown all its cards; it counts only on that. */
  limitReachedOn: string | null;

  /** The card taken into deep focus, with its steps. */
  currentCard: ActionCard | null;
  deckDate: string | null;
  deckId: string | number | null;

  setNextCard(next: NextActionCard | null): void;
  setDeckLoading(isLoading: boolean): void;
  setLimitReachedOn(day: string | null): void;
  markCardDone(cardId: string): void;
  clearDoneCards(): void;
  setCurrentCard(card: ActionCard, deckDate?: string | null, deckId?: string | number | null): void;
  updateCurrentCardSubtasks(subtasks: ActionCardSubtask[]): void;
  clearCurrentCard(): void;
}

const MOST_DONE = 50;
const NO_CURRENT = { currentCard: null, deckDate: null, deckId: null };

/** The deck of "What's next?", and the card of it that somebody is working on. */
export const useActionCardFocusStore = userStore<ActionCardFocusState>(
  (set) => ({
    nextCard: null,
    doneCardIds: [],
    deckLoading: null,
    limitReachedOn: null,
    ...NO_CURRENT,

    setNextCard: (nextCard) => set({ nextCard }),
    setDeckLoading: (deckLoading) => set({ deckLoading }),
    setLimitReachedOn: (limitReachedOn) => set({ limitReachedOn }),
    markCardDone: (cardId) =>
      set(({ doneCardIds }) => ({ doneCardIds: [...doneCardIds, cardId].slice(-MOST_DONE) })),
    clearDoneCards: () => set({ doneCardIds: [], limitReachedOn: null }),
    setCurrentCard: (currentCard, deckDate = null, deckId = null) => set({ currentCard, deckDate, deckId }),
    updateCurrentCardSubtasks: (subtasks) =>
      set(({ currentCard }) => ({ currentCard: currentCard && { ...currentCard, subtasks } })),
    clearCurrentCard: () => set(NO_CURRENT),
  }),
  { name: 'whats-next-card', fields: ['nextCard', 'doneCardIds'] },
);
