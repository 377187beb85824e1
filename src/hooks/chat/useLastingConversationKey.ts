import { useState } from 'react';
import { resolveConversationAlias } from '@/store/conversationIds';

/**
 * Names the conversation for views that begin anew with another one. It stays the same when the service gives a new
 * conversation its id, so that the keyboard stays open and the first reply doesn't flicker.
 */
export function useLastingConversationKey(conversationId: string | undefined): string | undefined {
  const [key, setKey] = useState(conversationId);
  const isSame = resolveConversationAlias(key) === resolveConversationAlias(conversationId);
  if (!isSame) setKey(conversationId);
  return isSame ? key : conversationId;
}
