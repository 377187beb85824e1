import { useState } from 'react';
import { isTempConversationId } from '@/domain/chat/conversation';
import { resolveConversationAlias } from '@/store/chat/conversationIds';

interface Lasting {
  /** For what begins anew with another conversation, the composer included. */
  key?: string;
  /** The first id that the conversation had here. */
  firstId?: string;
  /** It has taken the place of a conversation in which there was something to see. */
  isSwitch: boolean;
}

/**
 * Names a conversation in a way that stays when the service gives it an id, or when the device learns which is the main
 * one: the keyboard stays open, what was written stays there, and the first reply doesn't flicker.
 */
export function useLastingConversationKey(conversationId: string | undefined): Lasting {
  const [lasting, setLasting] = useState<Lasting>({
    key: conversationId,
    firstId: conversationId,
    isSwitch: false,
  });
  const { key, firstId } = lasting;
  if (resolveConversationAlias(firstId) === resolveConversationAlias(conversationId)) return lasting;
  const next = firstId
    ? { key: conversationId, firstId: conversationId, isSwitch: !isTempConversationId(firstId) }
    : { key, firstId: conversationId, isSwitch: false };
  setLasting(next);
  return next;
}
