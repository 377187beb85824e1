import type { AiReactionNews, TurnRewrite } from '../../../src/domain/chat/chatTurn';
import type { ChatAction, ChatStreamEvent } from '../../../src/domain/socket/protocol';
import type { Call } from '../../core/endpoint';
import type { Answer } from './assistantTypes';
import type { NewMessage, StoredMessage } from './messageStore';

/** One message of the assistant, and the user's that it answers. */
export interface Answered {
  word: StoredMessage;
  answer: Answer;
}

/** What a finished turn answers, over the live connection and as a plain request. */
export interface TurnReply {
  response: string;
  action?: ChatAction;
  metadata: Record<string, unknown>;
  aiMessageId: string;
  aiClientMessageId: string;
  conversationId: string;
  generatedTitle?: string;
  aiReaction?: AiReactionNews;
  rewrite?: RewriteResult;
}

export interface RewriteResult extends TurnRewrite {
  userMessageId: string;
}

/** What a turn has led to; `replies` wait to be shown in the conversation. */
export interface TurnOutcome {
  reply: TurnReply;
  replies: Pick<NewMessage, 'id' | 'clientId' | 'text' | 'metadata'>[];
}

export type Asker = Pick<Call, 'push'> & { userId: string };

/** How a device hears of its turn. */
export interface Line {
  accept(): void | Promise<void>;
  tell(event: ChatStreamEvent): void;
}
