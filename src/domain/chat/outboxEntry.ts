import type { ChatSendOptions } from './chatTurn';

/** A user's message that waits for its turn. */
export interface OutboxEntry {
  tempId: string;
  content: string;
  options: ChatSendOptions;
  /** May share a turn with its neighbours. */
  batchable: boolean;
  /** May wait for further messages. */
  holdEligible: boolean;
  enqueuedAt: number;
  /** Sends a group as one turn; ends with the turn. */
  dispatch(group: OutboxEntry[]): Promise<void>;
  /** Set by the outbox: tells the sender that the entry's turn has ended. */
  _settle?(): void;
}
