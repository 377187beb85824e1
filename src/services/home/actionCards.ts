/*
 * Talks to the service's endpoints for action cards: fetching the next one, splitting one into
 * subtasks, completing and skipping it. A card is named by its id together with its day, and the
 * calls on an existing card send this pair as their body. Each call passes its request through a
 * shared helper, along with the key of an error text.
 */
import { isAxiosError } from 'axios';
import type {
  ActionCardCompletion,
  ActionCardSubtask,
  NextActionCard,
  NextActionCardResult,
} from '@/domain/home/actionCard';
import { apiClient, type RequestOptions } from '@/services/http/apiClient';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';

const PATH = '/api/ai/action-cards';

/** What the service wants to know of a card. */
export interface CardName {
  cardId: string;
  /** The day that the service gave it. */
  date: string;
}

/**
 * Picks out the two values, so that the rest of the card is not sent along.
 */
export const nameOf = ({ card, date }: Pick<NextActionCard, 'card' | 'date'>): CardName => ({
  ...{ cardId: card.cardId, date },
});

/**
 * Waits up to two minutes. The list of excluded cards is sent only if it has entries.
 */
export const fetchNextActionCard = (excludeCardIds: string[]): Promise<NextActionCardResult> =>
  demandPayload(
    'errors.api.fetch_failed',
    apiClient.post(`${PATH}/next`, excludeCardIds.length > 0 ? { excludeCardIds } : {}, { timeout: 120_000 }),
  );

/** The user has seen as many cards as there are on one day. */
export const isCardLimit = (error: unknown): boolean =>
  isAxiosError(error) && error.response?.data?.code === 'WHATS_NEXT_VISIBLE_CARD_LIMIT_REACHED';

/**
 * Gives up after 30 seconds and hands back the bare list from the answer.
 */
export async function decomposeActionCard(name: CardName): Promise<ActionCardSubtask[]> {
  const request = apiClient.post(`${PATH}/decompose`, name, { timeout: 30_000 });
  const { subtasks } = await demandPayload<{ subtasks: ActionCardSubtask[] }>(
    'errors.api.fetch_failed',
    request,
  );
  return subtasks;
}

export const completeActionCard = (name: CardName): Promise<ActionCardCompletion> =>
  demandPayload('errors.api.update_failed', apiClient.post(`${PATH}/complete`, name));

export const skipActionCard = (name: CardName, options?: RequestOptions): Promise<unknown> =>
  payloadOf('errors.api.update_failed', apiClient.post(`${PATH}/skip`, name, options));
