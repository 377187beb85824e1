/*
 * Turns what the service says of a finished turn into the app's `ChatTurnReply`. Gaps are filled
 * on the way: a missing id is made here, and a missing text comes from the default for the action.
 */
import { buildResponseMetadata } from '@/domain/chat/buildResponseMetadata';
import { newChatId } from '@/domain/chat/chatIds';
import type { AiReactionNews, ChatTurnReply, TurnRewrite } from '@/domain/chat/chatTurn';
import { getDefaultMessageForAction } from '@/domain/chat/defaultActionMessage';
import type { ChatAction } from '@/domain/socket/protocol';
import type { Translate } from '@/i18n';
import { clock } from '@/platform/clock';

/** What the service says of a finished turn, in a reply and in the last event of a stream. */
export interface ServedTurn {
  response?: string;
  action?: ChatAction;
  metadata?: unknown;
  aiMessageId?: string;
  aiClientMessageId?: string;
  conversationId?: string;
  generatedTitle?: string;
  aiReaction?: { emoji?: string };
  rewrite?: object;
}

export function toChatTurnReply(
  served: ServedTurn,
  { translate, isStreamed = false }: { translate?: Translate; isStreamed?: boolean },
): ChatTurnReply {
  const { action, conversationId, generatedTitle, aiReaction, rewrite } = served;
  // `||` treats an empty id as missing. The result also stands in for a missing `aiMessageId`, so
  // without served ids both fields hold the same made id.
  const clientMessageId = served.aiClientMessageId || newChatId('ai');
  // `aiReaction` and `rewrite` are left out altogether when there is nothing to say; a reaction of
  // `{}` counts as nothing, having no emoji.
  return {
    message: {
      id: served.aiMessageId || clientMessageId,
      content: served.response || getDefaultMessageForAction(action?.type, translate),
      isUser: false,
      timestamp: new Date(clock.now()),
      clientMessageId,
      metadata: buildResponseMetadata(served, { isStreamed }),
    },
    action,
    conversationId,
    generatedTitle,
    ...(aiReaction?.emoji && { aiReaction: aiReaction as AiReactionNews }),
    ...(rewrite && { rewrite: rewrite as TurnRewrite }),
  };
}
