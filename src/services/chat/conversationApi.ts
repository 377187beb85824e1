/*
 * Lists, creates, renames, deletes and searches conversations over HTTP. Nearly every call starts
 * its request and hands the promise to `ask`, directly or through `conversationOf`, which checks
 * the reply, logs a failure and throws it on. The search goes its own way: it reads the reply
 * leniently and logs nothing. No state is kept between calls.
 */
import type { Conversation } from '@/domain/chat/conversation';
import type { FoundConversation } from '@/domain/chat/conversationList';
import { i18n, type MessageKey } from '@/i18n';
import { apiClient, type RequestOptions } from '@/services/http/apiClient';
import { pathId } from '@/services/http/pathId';
import { REQUEST_ID } from '@/services/http/requestId';

export interface DMConversation {
  id: string;
  otherParticipant: { id: string; nickname: string; email: string; avatarUrl: string | null };
  lastMessage: { content: string } | null;
  updatedAt: string;
}

/** A conversation in which messages match, with the best of them. */
export interface ConversationSearchHit {
  conversation: FoundConversation;
  message: { id: string; clientMessageId?: string };
  matchCount: number;
  /** What matched begins at `matchStart`; below 0 there is nothing to mark. */
  snippet: { text: string; matchStart: number; matchLength: number };
}

export interface ConversationSearchResult {
  results: ConversationSearchHit[];
  titleMatches: FoundConversation[];
  hasMore: boolean;
  /**
   * Null when the service gave no number to go on from.
   */
  nextOffset: number | null;
}

const CONVERSATIONS = '/api/conversations';
/**
 * `pathId` keeps an id within one segment: `../tasks/1` becomes `..%2Ftasks%2F1`.
 */
const pathOf = (id: string) => `${CONVERSATIONS}/${pathId(id)}`;

export async function listConversations(
  source?: string,
): Promise<{ conversations: Conversation[]; mainConversationId: string | null }> {
  const request = apiClient.get(CONVERSATIONS, { params: { source } });
  // No field is declared as needed, so a successful reply without a list gives an empty one; a
  // refusal still throws.
  const reply = await ask<ListReply<Conversation>>('list conversations', request, 'errors.api.fetch_failed');
  return { conversations: reply.conversations ?? [], mainConversationId: reply.mainConversationId ?? null };
}

/** Asked again under the same `requestId`, the service answers the conversation that it has made already. */
export const createConversation = (
  title?: string,
  source?: string,
  options?: { isTemporary?: boolean; requestId?: string },
): Promise<Conversation> => {
  // An undefined `title` or `source` vanishes when the body is serialised, and `isTemporary` is
  // sent only when true.
  const body = { title, source, ...(options?.isTemporary && { isTemporary: true }) };
  // The id travels as a header, apart from the body.
  const headers = options?.requestId ? { [REQUEST_ID]: options.requestId } : undefined;
  return conversationOf(
    'create conversation',
    apiClient.post(CONVERSATIONS, body, headers && { headers }),
    'errors.api.create_failed',
  );
};

export const getMainConversation = (): Promise<Conversation> =>
  conversationOf('get main conversation', apiClient.get(`${CONVERSATIONS}/main`));

export const getOrCreateFeedbackConversation = (): Promise<Conversation> =>
  conversationOf('get feedback conversation', apiClient.get(`${CONVERSATIONS}/feedback`));

/**
 * A refusal fails with the not-found text, but an error of the request itself keeps its own
 * message.
 */
export const getConversation = (id: string): Promise<Conversation> =>
  conversationOf('get conversation', apiClient.get(pathOf(id)), 'errors.api.not_found');

export const updateConversationTitle = (
  id: string,
  change: { title: string; clientUpdatedAt?: string },
  options?: RequestOptions,
): Promise<Conversation> =>
  conversationOf(
    'update conversation',
    apiClient.patch(pathOf(id), change, options),
    'errors.api.update_failed',
  );

export async function deleteConversation(id: string, options?: RequestOptions): Promise<void> {
  const request = apiClient.delete(pathOf(id), options);
  // Nothing is read from the reply, so no field is needed. The last argument lets the service's
  // own reason, such as "This is your main chat", reach the caller.
  await ask('delete conversation', request, 'errors.api.delete_failed', [], true);
}

export async function generateConversationTitle(id: string): Promise<string> {
  const request = apiClient.post(`${pathOf(id)}/generate-title`);
  // An empty title counts as missing, so `{ title: '' }` fails with the update text and callers
  // never get an empty one.
  return (await ask<{ title: string }>('generate title', request, 'errors.api.update_failed', ['title']))
    .title;
}

export const getOrCreateTaskConversation = (taskId: number): Promise<Conversation> =>
  conversationOf('get/create task conversation', apiClient.post(`/api/tasks/${pathId(taskId)}/conversation`));

export async function listDMConversations(): Promise<DMConversation[]> {
  const request = apiClient.get(`${CONVERSATIONS}/dm`);
  const reply = await ask<ListReply<DMConversation>>(
    'list DM conversations',
    request,
    'errors.api.fetch_failed',
  );
  return reply.conversations ?? [];
}

export const getOrCreateDMConversation = (targetUserId: string): Promise<Conversation> =>
  conversationOf('get/create DM conversation', apiClient.post(`${CONVERSATIONS}/dm`, { targetUserId }));

export async function getOrCreateOfficialDM(): Promise<{
  conversation: Conversation;
  officialUserId: string;
}> {
  const request = apiClient.get(`${CONVERSATIONS}/dm/official`);
  // Both fields are needed: a conversation without `officialUserId` fails as a whole.
  const { conversation, officialUserId } = await ask<{ conversation: Conversation; officialUserId: string }>(
    'get official DM conversation',
    request,
    'errors.api.fetch_failed',
    ['conversation', 'officialUserId'],
  );
  // Built anew, so that the other fields of the reply, such as `success`, do not come along.
  return { conversation, officialUserId };
}

/** A cancelled search fails like any other request; there is nothing to note about it. */
export async function searchConversations(
  q: string,
  { limit = 20, offset = 0, signal }: { limit?: number; offset?: number; signal?: AbortSignal } = {},
): Promise<ConversationSearchResult> {
  // Bypasses `ask`, which would log each cancelled search as a failure.
  const { data } = await apiClient.get(`${CONVERSATIONS}/search`, { params: { q, limit, offset }, signal });
  // Copes with an empty body. Each field is then checked by itself: `results: null` becomes an
  // empty list, and a `nextOffset` of `'20'` becomes null, not 20.
  const { results, titleMatches, hasMore, nextOffset } = data ?? {};
  return {
    results: Array.isArray(results) ? results : [],
    titleMatches: Array.isArray(titleMatches) ? titleMatches : [],
    hasMore: !!hasMore,
    nextOffset: typeof nextOffset === 'number' ? nextOffset : null,
  };
}

interface ListReply<Item> {
  conversations?: Item[];
  mainConversationId?: string | null;
}

/**
 * Fields other than `success` and `error` are unknown here, so `ask` checks that the needed ones
 * are there and casts the rest unchecked.
 */
type Request = Promise<{ data: { success?: boolean; error?: string; [field: string]: unknown } | null }>;

/**
 * For replies that carry a single conversation: one without it fails like a refusal, and the
 * wrapper is taken off.
 */
const conversationOf = async (
  what: string,
  request: Request,
  failure: MessageKey = 'errors.api.fetch_failed',
) => (await ask<{ conversation: Conversation }>(what, request, failure, ['conversation'])).conversation;

/** The reply, when it has the needed fields; a refusal fails with the given text. */
async function ask<Reply>(
  what: string,
  request: Request,
  failure: MessageKey,
  needed: string[] = [],
  inServicesWords = false,
): Promise<Reply> {
  // The request is already running when it arrives. Its own rejection and the refusal thrown below
  // land in the same `catch`, so either is logged once and passed on.
  try {
    const { data } = await request;
    // Needed fields must be truthy, so do not name one here for which 0, false or an empty text is
    // a valid answer.
    if (data?.success === true && needed.every((field) => data[field])) return data as Reply;
    // The service's words are used only if the caller asked for them and they are not empty;
    // otherwise the translated text stands.
    throw new Error((inServicesWords && data?.error) || i18n.t(failure));
  } catch (error) {
    console.log(`[ConversationAPI] Failed to ${what}:`, error instanceof Error ? error.message : 'unknown');
    throw error;
  }
}
