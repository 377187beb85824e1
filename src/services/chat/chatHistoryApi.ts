/*
 * Reads, counts, clears and marks stored chat messages over HTTP, turning the service's rows into
 * the app's records with `convertMessages`. Failures take different paths: `noting` logs and
 * rethrows, for work whose failure the caller must hear of, while `answerOr` logs and gives a
 * substitute, from which the callers build empty answers. `getNewMessagesSince` lets its caller
 * choose between the two, and the favourite calls use neither, so their errors arrive unlogged. No
 * state is kept between calls.
 */
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { convertMessages } from '@/domain/chat/convertMessage';
import type { ServerChatMessage } from '@/domain/chat/serverMessage';
import { i18n } from '@/i18n';
import { apiClient, type RequestOptions } from '@/services/http/apiClient';
import { pathId } from '@/services/http/pathId';
import { retryRequest } from './retryRequest';

interface ChatHistoryFilter {
  conversationId?: string;
  /** "all" means no filter. */
  category?: string;
  search?: string;
  keyword?: string;
}

interface MessageStats {
  total: number;
  userMessages: number;
  aiMessages: number;
  conversationCount: number;
  earliestTimestamp: string | null;
  latestTimestamp: string | null;
}

interface News {
  hasUpdates: boolean;
  count: number;
  latestTimestamp?: string;
}

/**
 * Nothing here is guaranteed, so both history readers check `success` and `history` before they
 * convert anything.
 */
interface HistoryReply {
  success?: boolean;
  history?: ServerChatMessage[];
  hasMore?: boolean;
  total?: number;
}

const CHAT = '/api/ai/chat';
/**
 * Larger than the default page of 20, so that loading a whole conversation takes fewer requests.
 */
const FULL_PAGE = 500;

/** A page of the history, the newest messages first. */
export async function getChatHistory(
  page = 1,
  pageSize = 20,
  filter: string | ChatHistoryFilter = {},
): Promise<{ messages: ChatMessageRecord[]; hasMore: boolean; total: number }> {
  // A bare string is short for a conversation id: `'8'` means the same as `{ conversationId: '8'
  // }`.
  const { conversationId, category, search, keyword } =
    typeof filter === 'string' ? { conversationId: filter } : (filter as ChatHistoryFilter);
  // Filters that say nothing become undefined: `{ category: 'all', search: '' }` leaves just
  // `page` and `pageSize` in the serialised parameters.
  const params = {
    page,
    pageSize,
    conversationId: conversationId || undefined,
    category: category === 'all' ? undefined : category || undefined,
    search: search || undefined,
    keyword: keyword || undefined,
  };
  // A refused or malformed reply throws inside the callback, so it is logged like a network
  // failure. Returning `history` separately tells the compiler that it is a list from here on.
  const { history, hasMore, total } = await noting('load history', async () => {
    const { data } = await apiClient.get<HistoryReply>(`${CHAT}/history`, { params });
    if (data?.success && Array.isArray(data.history)) return { ...data, history: data.history };
    throw new Error(i18n.t('errors.api.fetch_failed'));
  });
  // Conversion can drop rows, such as notes on tools, so a page may hold fewer messages than
  // `pageSize` while more follow. Go by `hasMore`, not by the length.
  return { messages: convertMessages(history), hasMore: !!hasMore, total: total ?? 0 };
}

/** The whole history of a conversation; `onProgress` hears of each page. */
export function loadAllChatHistory(
  conversationId: string,
  onProgress?: (loaded: number, hasMore: boolean) => void,
): Promise<{ messages: ChatMessageRecord[]; totalLoaded: number }> {
  return noting('load the whole history', async () => {
    const messages: ChatMessageRecord[] = [];
    // Pages are asked for one after another, because each reply decides whether there is a next
    // one.
    for (let page = 1, hasMore = true; hasMore; page++) {
      const params = { page, pageSize: FULL_PAGE, conversationId };
      const { data } = await apiClient.get<HistoryReply>(`${CHAT}/history`, { params });
      // A malformed page ends the loop and keeps what came before; a request that throws rejects
      // the whole call instead.
      if (!data?.success || !Array.isArray(data.history)) break;
      messages.push(...convertMessages(data.history));
      hasMore = data.hasMore === true;
      // Hears the running total, not the size of the page: two pages of one message each report
      // `(1, true)` and then `(2, false)`.
      onProgress?.(messages.length, hasMore);
    }
    return { messages, totalLoaded: messages.length };
  });
}

/** Asks cheaply whether there is news; without an answer there is none. */
export async function checkForNewMessages(since?: string, conversationId?: string): Promise<News> {
  const params = { since: since || undefined, conversationId: conversationId || undefined };
  const request = apiClient.get(`${CHAT}/check-updates`, { params });
  // The defaults serve both the `{}` that stands in after a failure and a successful reply that
  // lacks these fields.
  const {
    hasUpdates = false,
    count = 0,
    latestTimestamp,
  } = await answerOr<Partial<News>>({}, 'check for news', request);
  return { hasUpdates, count, latestTimestamp };
}

/** The messages stored since then, the newest first. */
export async function getNewMessagesSince(
  since?: string,
  limit = 500,
  conversationId?: string,
  { suppressErrorLog = false, throwOnError = false } = {},
): Promise<ChatMessageRecord[]> {
  const params = { limit, since: since || undefined, conversationId: conversationId || undefined };
  // With the default options a failure is logged and looks like an empty list; `throwOnError` lets
  // the caller tell them apart. A reply without `success` gives an empty list either way.
  try {
    const { data } = await apiClient.get<{ success?: boolean; messages?: ServerChatMessage[] }>(
      `${CHAT}/new-messages`,
      { params },
    );
    return data?.success && Array.isArray(data.messages) ? convertMessages(data.messages) : [];
  } catch (error) {
    if (!suppressErrorLog) note('load news', error);
    if (throwOnError) throw error;
    return [];
  }
}

export async function getMessageStats(conversationId?: string): Promise<MessageStats> {
  const request = apiClient.get(`${CHAT}/stats`, { params: { conversationId: conversationId || undefined } });
  const stats = await answerOr<Partial<MessageStats>>({}, 'load statistics', request);
  return {
    total: stats.total ?? 0,
    userMessages: stats.userMessages ?? 0,
    aiMessages: stats.aiMessages ?? 0,
    conversationCount: stats.conversationCount ?? 0,
    earliestTimestamp: stats.earliestTimestamp ?? null,
    latestTimestamp: stats.latestTimestamp ?? null,
  };
}

/** What the user writes about most. */
export async function getUserKeywords(limit = 20): Promise<{ keyword: string; count: number }[]> {
  const request = apiClient.get(`${CHAT}/keywords`, { params: { limit } });
  const { keywords } = await answerOr<{ keywords?: { keyword: string; count: number }[] }>(
    {},
    'load keywords',
    request,
  );
  return Array.isArray(keywords) ? keywords : [];
}

export async function clearChatHistory(conversationId: string): Promise<void> {
  // The retry wraps `noting`, so each failed attempt is logged, and the rethrown error is what
  // tells `retryRequest` of the failure.
  await retryRequest(() =>
    noting('clear history', () => apiClient.post(`${CHAT}/clear`, { conversationId })),
  );
}

/** Answers whether the service has deleted it. */
export async function deleteChatMessage(messageId: string, options?: RequestOptions): Promise<boolean> {
  const { data } = await noting('delete a message', () => apiClient.delete(messagePath(messageId), options));
  // A refusal answers false, while a request that fails is logged and throws.
  return data?.success === true;
}

export const getMessageFavorite = async (messageId: string): Promise<boolean> =>
  isFavorited(await apiClient.get(`${messagePath(messageId)}/favorite`));

/** Answers whether the message is a favourite now. */
export async function setMessageFavorite(messageId: string, favorite: boolean): Promise<boolean> {
  const path = `${messagePath(messageId)}/favorite`;
  return isFavorited(await (favorite ? apiClient.post(path) : apiClient.delete(path)));
}

/**
 * The functions above may use this constant before its place in the file, since they read it when
 * called, after the module has loaded.
 */
const messagePath = (messageId: string) => `${CHAT}/messages/${pathId(messageId)}`;

const isFavorited = ({ data }: { data?: { isFavorited?: boolean } }) => data?.isFavorited === true;

/** For what a screen can do without. */
async function answerOr<Reply>(
  without: Reply,
  what: string,
  // biome-ignore lint/suspicious/noExplicitAny: each caller names its reply.
  request: Promise<{ data: any }>,
): Promise<Reply> {
  // The request is already under way when it is passed in; awaiting it inside the `try` is what
  // catches its rejection.
  try {
    const { data } = await request;
    return data?.success ? data : without;
  } catch (error) {
    note(what, error);
    return without;
  }
}

async function noting<T>(what: string, work: () => Promise<T>): Promise<T> {
  try {
    // The `await` is needed: returning the bare promise would let a rejection pass by the `catch`
    // without a log entry.
    return await work();
  } catch (error) {
    note(what, error);
    throw error;
  }
}

/**
 * Writes just the message of an error, not the error object with all that it may carry.
 */
const note = (what: string, error: unknown) =>
  console.log(`[ChatHistory] Failed to ${what}:`, error instanceof Error ? error.message : 'unknown');
