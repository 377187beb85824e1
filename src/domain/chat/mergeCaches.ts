import type { ConversationCache } from './conversationCache';
import { mergeMessages } from './mergeMessages';
import { newestFirst } from './messageOrder';

/** Lays what is newer over what is held of a conversation; no message of either goes. */
export function mergeCaches(
  held: ConversationCache | undefined,
  newer: ConversationCache,
): ConversationCache {
  if (!held) return newer;
  const { messages, news } = mergeMessages(held.messages, newer.messages);
  // A page that was loaded meanwhile says how far the history goes.
  return { ...(newer.lastSyncTimestamp ? newer : held), messages: newestFirst([...news, ...messages]) };
}
