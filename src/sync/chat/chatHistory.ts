import { isUnsent, MAX_MESSAGES_PER_CONVERSATION } from '@/domain/chat/cacheLimits';
import { type ChatMessageRecord, messageTime } from '@/domain/chat/chatMessage';
import { type HistoryPage, replacedReplies } from '@/domain/chat/replacedReplies';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { getChatHistory, getNewMessagesSince } from '@/services/chat/chatHistoryApi';
import { useChatStore } from '@/store/chat/chat';
import { resolveConversationAlias } from '@/store/chat/conversationIds';

/** Adds to a message what the service leaves out. */
type Complete = (message: ChatMessageRecord) => ChatMessageRecord;

const PAGE_SIZE = 20;
/** For a conversation that was not followed for a while. */
export const CATCH_UP_LIMIT = 500;

/** Conversations whose newest page was loaded since the app's start. */
const compared = new Set<string>();
onSignOutWipe(() => compared.clear());

/**
 * Brings a conversation up to date that the device holds. What an earlier run has stored may lack the end of something,
 * such as an edit during which the app ended, so that the newest page is looked at once in each.
 */
export async function catchUpHistory(conversationId: string, complete: Complete): Promise<void> {
  await loadHistoryNews(conversationId, CATCH_UP_LIMIT, complete);
  if (!compared.has(conversationId)) await loadHistoryPage(conversationId, 1, complete);
}

/** Brings a page of the history into the conversation, 1 being the newest. */
export async function loadHistoryPage(
  conversationId: string,
  page: number,
  complete: Complete,
): Promise<void> {
  const { getConversationCache, syncWithServer, setHasMoreMessages, setCurrentPage } =
    useChatStore.getState();
  const { messages: before } = getConversationCache(conversationId);
  const { messages, hasMore } = await getChatHistory(page, PAGE_SIZE, conversationId);
  const { messages: held, currentPage } = getConversationCache(conversationId);
  const heldIds = new Set(held.map(({ id }) => id));
  if (page === 1) compared.add(conversationId);
  // An empty first page empties the conversation, but not of what was written while it was on its way.
  const isBegun = held.some(
    (message) => message._isStreaming || isUnsent(message) || !before.includes(message),
  );
  if (page === 1 && messages.length === 0 && isBegun) markAsSynced(conversationId, held);
  else syncWithServer(messages.map(complete), page > 1, conversationId);
  dropReplaced(conversationId, before, { messages, isNewest: page === 1, isOldest: !hasMore });
  // Older pages stay loaded when the newest one joins them.
  if (page < currentPage && messages.some(({ id }) => heldIds.has(id))) return;
  setHasMoreMessages(hasMore, conversationId);
  setCurrentPage(page, conversationId);
}

/** Loads the next older page. New messages move the pages on, so that one may hold only what is there already. */
export async function loadOlderMessages(conversationId: string, complete: Complete): Promise<void> {
  const cache = () => useChatStore.getState().getConversationCache(conversationId);
  const { messages, currentPage } = cache();
  const isFull = messages.length >= MAX_MESSAGES_PER_CONVERSATION;
  for (let page = currentPage + 1; ; page++) {
    await loadHistoryPage(conversationId, page, complete);
    const now = cache();
    const hasOlder = now.messages.length !== messages.length;
    if (hasOlder || isFull || !now.hasMoreMessages || now.currentPage !== page) return;
  }
}

/** Brings in what is new since the last time; answers whether there was anything. */
export async function loadHistoryNews(
  conversationId: string,
  limit: number,
  complete: Complete,
  { isQuiet = false } = {},
): Promise<boolean> {
  const { getConversationCache, syncWithServer } = useChatStore.getState();
  const { lastSyncTimestamp } = getConversationCache(conversationId);
  const news = await getNewMessagesSince(lastSyncTimestamp, limit, conversationId, {
    suppressErrorLog: isQuiet,
    throwOnError: true,
  });
  // More was written than a poll asks for: without the rest there would be a gap.
  if (news.length >= limit && limit < CATCH_UP_LIMIT) {
    return loadHistoryNews(conversationId, CATCH_UP_LIMIT, complete, { isQuiet });
  }
  if (news.length > 0) syncWithServer(news.map(complete), false, conversationId);
  // The answer overlaps with what is known.
  const known = Date.parse(lastSyncTimestamp ?? '') || 0;
  return news.some((message) => messageTime(message) > known);
}

/** Only once a page is merged do its messages stand in the service's order. */
function dropReplaced(conversationId: string, before: readonly ChatMessageRecord[], page: HistoryPage): void {
  const { getConversationCache, dropMessages } = useChatStore.getState();
  const { messages } = getConversationCache(conversationId);
  // What a turn under way has said is not in the history yet, nor is what came after the page was asked for.
  if (messages.some(({ _isStreaming }) => _isStreaming)) return;
  const heldBefore = new Set(before.map(({ id }) => id));
  const replaced = replacedReplies(messages, page).filter(({ id }) => heldBefore.has(id));
  dropMessages(conversationId, replaced);
}

function markAsSynced(conversationId: string, messages: ChatMessageRecord[]): void {
  const { currentConversationId, setMessages } = useChatStore.getState();
  // One that was left meanwhile is asked for again when it is opened.
  if (resolveConversationAlias(currentConversationId) === resolveConversationAlias(conversationId)) {
    setMessages(messages);
  }
}
