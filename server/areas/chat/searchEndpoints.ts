import { z } from 'zod';
import { messageWords } from '../../../src/domain/chat/quoteText';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint } from '../../core/endpoint';
import { conversationRecord, conversationStore } from './conversationStore';
import { keywordsOf } from './keywords';
import { SELECT_MESSAGES, type StoredMessage } from './messageStore';
import { searchWords } from './searchWords';

/** How much of a long message stands around what was found. */
const BEFORE = 30;
const AFTER = 80;
const READ_FOR_KEYWORDS = 2000;

export function searchEndpoints({ db }: Service): Endpoint[] {
  const conversations = conversationStore(db);
  const find = db.prepare<[string, string], StoredMessage>(`
    ${SELECT_MESSAGES} JOIN conversations
      ON conversations.id = conversation_id AND source = 'chat' AND NOT is_private
    WHERE chat_messages.user_id = ? AND mentions(text, ?) ORDER BY at DESC`);
  const findWords = db
    .prepare<[string, number], string>(`
      SELECT substr(text, 1, 2000) FROM chat_messages JOIN conversations ON conversations.id = conversation_id AND NOT is_private
      WHERE chat_messages.user_id = ? AND role = 'user' ORDER BY at DESC LIMIT ?`)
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
        const places = new Map(
          conversations.list(user.id, 'chat').map((row) => [row.id, conversationRecord(row)]),
        );
        const pattern = new RegExp(
          words.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(/\s+/g, '\\s+'),
          'iu',
        );
        /** One result a conversation: its newest message that matches. */
        const hits = new Map<string, { message: StoredMessage; said: string; matchCount: number }>();
        for (const message of find.all(user.id, words)) {
          const said = messageWords({ content: message.text, isUser: message.role === 'user' });
          if (!pattern.test(said)) continue;
          const hit = hits.get(message.conversationId);
          if (hit) hit.matchCount++;
          else hits.set(message.conversationId, { message, said, matchCount: 1 });
        }
        const head = (id: string) => {
          const { title = null, isMain = false, source, updatedAt } = places.get(id) ?? {};
          return { id, title, isMain, source, updatedAt };
        };
        const end = offset + limit;
        return {
          results: [...hits].slice(offset, end).map(([id, { message, said, matchCount }]) => ({
            conversation: head(id),
            message: { id: message.id, clientMessageId: message.clientId },
            matchCount,
            snippet: snippetOf(said, pattern),
          })),
          titleMatches: [...places.values()]
            .filter(({ title }) => title && pattern.test(title))
            .map(({ id }) => head(id)),
          hasMore: hits.size > end,
          nextOffset: hits.size > end ? end : null,
        };
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/ai/chat/keywords',
      query: z.object({ limit: z.coerce.number().int().min(1).max(100).default(20) }),
      handle: ({ user, query }) => ({
        keywords: keywordsOf(findWords.all(user.id, READ_FOR_KEYWORDS)).slice(0, query.limit),
      }),
    }),
  ];
}

/** The stretch of a text around its first match, whose place is counted in UTF-16 units. */
function snippetOf(text: string, pattern: RegExp) {
  const match = pattern.exec(text);
  const at = match?.index ?? 0;
  const length = match?.[0].length ?? 0;
  const start = wholeSign(text, Math.max(0, at - BEFORE));
  const end = wholeSign(text, Math.min(text.length, at + length + AFTER));
  const lead = start > 0 ? '…' : '';
  return {
    text: `${lead}${text.slice(start, end)}${end < text.length ? '…' : ''}`,
    matchStart: match ? at - start + lead.length : -1,
    matchLength: length,
  };
}

/** A place that doesn't tear a sign of two units apart. */
const wholeSign = (text: string, at: number) => (/[\udc00-\udfff]/.test(text[at] ?? '') ? at - 1 : at);
