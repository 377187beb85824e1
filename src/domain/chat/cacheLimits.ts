import { type ChatMessageRecord, messageTime } from './chatMessage';
import { type ConversationCache, DEFAULT_CONVERSATION_CACHE } from './conversationCache';

type Caches = Record<string, ConversationCache>;

export const MAX_MESSAGES_PER_CONVERSATION = 2000;
/** A page of the history: what lies before it is asked for again as the second page. */
export const MAX_PERSISTED_MESSAGES_PER_CONVERSATION = 20;
const MAX_CONVERSATIONS = 50;

/** Keeps the conversations used last, and whatever the service does not hold. */
export function limitCachedConversations(caches: Caches, currentConversationId: string | null): Caches {
  const entries = Object.entries(caches);
  if (entries.length <= MAX_CONVERSATIONS) return caches;
  const isNeeded = ([id, { messages }]: [string, ConversationCache]) =>
    id === currentConversationId || messages.some((message) => message._isStreaming || isUnsent(message));
  const needed = entries.filter(isNeeded);
  const others = entries
    .filter((entry) => !isNeeded(entry))
    .sort(([, a], [, b]) => lastUse(b) - lastUse(a))
    .slice(0, Math.max(0, MAX_CONVERSATIONS - needed.length));
  return Object.fromEntries([...needed, ...others]);
}

/** What is stored of the conversations. */
export const storedCaches = (caches: Caches, currentConversationId: string | null): Caches =>
  Object.fromEntries(
    Object.entries(limitCachedConversations(caches, currentConversationId)).map(([id, cache]) => [
      id,
      storedCache(cache),
    ]),
  );

/** A user's message that the service may not have. */
export const isUnsent = ({ _status }: ChatMessageRecord): boolean =>
  _status === 'sending' || _status === 'failed';

/** What a user who leaves has not sent. A privacy chat ends with that. */
export function unsentChats({ conversationCaches = {} }: { conversationCaches?: Caches }) {
  const unsent = Object.entries(conversationCaches).flatMap(([id, { messages, isPrivate }]) => {
    const waiting = isPrivate ? [] : messages.filter(isUnsent);
    return waiting.length > 0 ? [[id, { ...DEFAULT_CONVERSATION_CACHE, messages: waiting }]] : [];
  });
  return unsent.length > 0 ? { conversationCaches: Object.fromEntries(unsent) as Caches } : null;
}

/** A reply that is still coming is not stored: no stream outlives the app, and the whole reply comes with the history. */
function storedCache(cache: ConversationCache): ConversationCache {
  let known = 0;
  const whole = cache.messages.filter(({ _isStreaming }) => !_isStreaming);
  const messages = whole.filter((message) => {
    const isStored = known < MAX_PERSISTED_MESSAGES_PER_CONVERSATION || isUnsent(message);
    if (!isOnlyHere(message)) known++;
    return isStored;
  });
  if (messages.length === whole.length) return { ...cache, messages };
  return { ...cache, messages, currentPage: 1, hasMoreMessages: true };
}

/** The service's pages don't count these. */
export const isOnlyHere = (message: ChatMessageRecord): boolean =>
  isUnsent(message) || /^(user|system|ai-error)-/.test(message.id);

const lastUse = ({ messages, lastSyncTimestamp }: ConversationCache) =>
  Math.max(Date.parse(lastSyncTimestamp ?? '') || 0, messages[0] ? messageTime(messages[0]) : 0);
