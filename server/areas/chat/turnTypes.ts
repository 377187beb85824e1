import type { ChatStreamEvent } from '../../../src/domain/socket/protocol';
import type { ServedTurn } from '../../../src/services/chat/chatTurnReply';
import type { Answer } from './assistantTypes';
import type { NewMessage, StoredMessage } from './messageStore';

/** One message of the assistant, and the user's that it answers. */
export interface Answered {
  id: string;
  word: StoredMessage;
  answer: Answer;
}

/** What a turn has led to; `replies` wait to be shown in the conversation. */
export interface TurnOutcome {
  reply: ServedTurn;
  replies: Pick<NewMessage, 'id' | 'clientId' | 'text' | 'metadata'>[];
}

/** How a device hears of its turn. */
export interface Line {
  accept(): void;
  tell(event: ChatStreamEvent): void;
}
