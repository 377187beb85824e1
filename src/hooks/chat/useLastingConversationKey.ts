import { useState } from 'react';
import { isTempConversationId } from '@/domain/chat/conversation';
import { resolveConversationAlias } from '@/store/conversationIds';

interface LastingKey {
  key: string | undefined;
  /** It has taken the place of a conversation in which there was something to see. */
  isSwitch: boolean;
}

/**
 * Names the conversation for views that begin anew with another one. It stays the same when the service gives a new
 * conversation its id, so that the keyboard stays open and the first reply doesn't flicker.
 */
export function useLastingConversationKey(conversationId: string | undefined): LastingKey {
  const [lasting, setLasting] = useState<LastingKey>({ key: conversationId, isSwitch: false });
  const { key } = lasting;
  if (resolveConversationAlias(key) === resolveConversationAlias(conversationId)) return lasting;
  const next = { key: conversationId, isSwitch: !!key && !isTempConversationId(key) };
  setLasting(next);
  return next;
}
