import { z } from 'zod';
import { messageWords } from '../../../src/domain/chat/quoteText';
import type { ConversationSearchHit } from '../../../src/services/chat/conversationApi';
import type { Service } from '../../core/area';
import { asPattern } from '../../core/asPattern';
import { type Endpoint, endpoint } from '../../core/endpoint';
import { wordsUpTo } from '../../core/input';
import { conversationRecord, conversationStore } from './conversationStore';
import { keywordsOf } from './keywords';
import { SELECT_MESSAGES, type StoredMessage } from './messageStore';

/** What somebody looks for among all messages; more than a few words would take everybody's time. */
export const searchWords = wordsUpTo(200);

export function searchEndpoints({ db }: Service): Endpoint[] {
  const conversations = conversationStore(db);
  const find = db.prepare<[string, string], StoredMessage>(`
    ${SELECT_MESSAGES} WHERE chat_messages.user_id = ? AND source = 'chat' AND NOT is_private AND mentions(text, ?)
    ORDER BY at DESC`);
  const findWords = db
    .prepare<[string], string>(`
      SELECT substr(text, 1, 2000) FROM chat_messages JOIN conversations ON conversations.id = conversation_id AND NOT is_private
      WHERE chat_messages.user_id = ? AND role = 'user' ORDER BY at DESC LIMIT 2000`)
    .pluck();

  return [
    endpoint({
      method: 'GET',
      path: '/api/conversations/search',
      query: z.object({
        q: searchWords.default(''),
        limit: z.coerce.number().int().min(1).max(100).default(20),
        offset: z.coerce.number().int().min(0).default(0),
      }),
      handle({ user, query: { q, limit, offset } }) {
        const words = q.trim();
        if (!words) return { results: [], titleMatches: [], hasMore: false, nextOffset: null };
        // Of a long message only what stands around the words is shown.
        const pattern = new RegExp(`(.{0,30}?)(${asPattern(words)})(.{0,80})`, 'isu');
        const places = conversations.list(user.id, 'chat').map(conversationRecord);
        /** One a conversation: its newest message that matches. */
        const hits = new Map<string, ConversationSearchHit>();
        for (const { id, clientId, conversationId, role, text } of find.all(user.id, words)) {
          const match = pattern.exec(messageWords({ content: text, isUser: role === 'user' }));
          const conversation = places.find((place) => place.id === conversationId);
          if (!match || !conversation) continue;
          const message = { id, clientMessageId: clientId ?? undefined };
          const newest = { conversation, message, snippet: snippetOf(match), matchCount: 0 };
          const hit = hits.get(conversationId) ?? newest;
          hits.set(conversationId, { ...hit, matchCount: hit.matchCount + 1 });
        }
        const end = offset + limit;
        return {
          results: [...hits.values()].slice(offset, end),
          titleMatches: places.filter(({ title }) => title && pattern.test(title)),
          hasMore: hits.size > end,
          nextOffset: hits.size > end ? end : null,
        };
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/ai/chat/keywords',
      query: z.object({ limit: z.coerce.number().int().min(1).max(100).default(20) }),
      handle: ({ user, query }) => ({ keywords: keywordsOf(findWords.all(user.id)).slice(0, query.limit) }),
    }),
  ];
}

/** What was found, with the words around it; places in a text are counted in UTF-16 units. */
function snippetOf({ input, index, 0: found, 1: before = '', 2: match = '' }: RegExpExecArray) {
  const start = index > 0 ? '…' : '';
  const text = start + found + (index + found.length < input.length ? '…' : '');
  return { text, matchStart: start.length + before.length, matchLength: match.length };
}
