import type { ChatAction } from '@/domain/socket/protocol';
import type { ChatMessageRecord } from './chatMessage';
import type { ChatTurnReply, TurnRewrite } from './chatTurn';

/** What hears the events of a streamed turn. */
export interface ChatStreamCallbacks {
  /** `accumulated` is the whole text so far; `serverSpeech` says that the service speaks the reply itself. */
  onChunk?(content: string, accumulated: string, serverSpeech?: boolean): void;
  onFunctionCall?(name: string, args: unknown): void;
  onFunctionResult?(name: string, result: unknown, action?: ChatAction): void;
  onStatus?(
    stage: string,
    message: string,
    toolName?: string,
    step?: number,
    totalSteps?: number,
    statusKey?: string,
  ): void;
  onTurnRewrite?(info: TurnRewrite & { userMessageId: string }): void;
  onReaction?(emoji: string, userClientMessageId?: string): void;
  /** A finished message, after which the turn goes on. */
  onIntermediateMessage?(reply: { message: ChatMessageRecord; action?: ChatAction }): void;
  onComplete?(result: ChatTurnReply, serverSpeech?: boolean): void;
  /** `canFallback`: the turn never started, so a plain request may carry it. */
  onError?(
    message: string,
    code?: string,
    info?: { userMessageSaved?: boolean; canFallback?: boolean },
  ): void;
}
