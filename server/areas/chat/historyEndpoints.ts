import { z } from 'zod';
import type { MessageFeedback } from '../../../src/domain/chat/chatMetadata';
import { isTempConversationId } from '../../../src/domain/chat/conversation';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, gone } from '../../core/endpoint';
import { instant, wordsUpTo } from '../../core/input';
import { iso } from '../../core/wallClock';
import { pictureEndpoint } from '../storage/receivedPictures';
import { tellChat } from './chatNews';
import { conversationStore } from './conversationStore';
import { idsOf, messageRecord, messageStore, SELECT_MESSAGES, type StoredMessage } from './messageStore';
import { searchWords } from './searchEndpoints';
import { turnStore } from './turnStore';

/** A device asks since the newest message that it has, or since its last answer by its own clock. */
const OVERLAP_MS = 5000;

const params = z.object({ id: z.string() });
const size = z.coerce.number().int().min(1).max(500);
/** Which messages a device asks for. Without a conversation all are meant, but for the privacy chats. */
const filter = z.object({
  conversationId: z.string().nullable().default(null),
  since: instant.default(0),
  category: z.string().default('all'),
  search: searchWords.default(''),
  keyword: searchWords.default(''),
  page: z.coerce.number().int().min(1).default(1),
  pageSize: size.default(20),
  limit: size.default(500),
});

export function historyEndpoints(service: Service): Endpoint[] {
  const conversations = conversationStore(service.db);
  const messages = messageStore(service.db);
  const turns = turnStore(service.db);
  const matches = `chat_messages.user_id = @userId AND role <> 'function' AND at > @since
    AND CASE WHEN @conversationId IS NULL THEN NOT is_private ELSE conversation_id = @conversationId END
    AND (@category = 'all' OR category = @category)
    AND (@search = '' OR mentions(text, @search)) AND (@keyword = '' OR mentions(text, @keyword))`;
  const findPage = service.db.prepare<[object], StoredMessage>(
    `${SELECT_MESSAGES} WHERE ${matches} ORDER BY at DESC, chat_messages.id LIMIT @limit OFFSET @offset`,
  );
  const count = service.db.prepare<[object], Counts>(`
    SELECT count(*) AS total, count(*) FILTER (WHERE role = 'user') AS userMessages,
      count(*) FILTER (WHERE role = 'model') AS aiMessages, count(DISTINCT conversation_id) AS conversationCount,
      min(at) AS first, max(at) AS last
    FROM chat_messages JOIN conversations ON conversations.id = conversation_id WHERE ${matches}`);

  const reading = (what: string, answer: (asked: Asked) => object) =>
    endpoint({
      method: 'GET',
      path: `/api/ai/chat/${what}`,
      query: filter,
      handle({ user, query }) {
        // Nobody reads in the conversations of others.
        if (query.conversationId !== null) conversations.get(user.id, query.conversationId);
        return answer({ ...query, userId: user.id });
      },
    });
  const counted = (asked: object) => {
    const { first, last, ...counts } = count.get(asked) as Counts;
    const times = { earliestTimestamp: first && iso(first), latestTimestamp: last && iso(last) };
    return { ...counts, ...times, count: counts.total, hasUpdates: counts.total > 0 };
  };

  return [
    reading('history', ({ page, pageSize: limit, ...asked }) => {
      const { total } = counted(asked);
      const offset = (page - 1) * limit;
      const history = findPage.all({ ...asked, limit, offset }).map(messageRecord);
      return { history, hasMore: offset + limit < total, total };
    }),
    reading('new-messages', (asked) => ({
      messages: findPage.all({ ...asked, since: asked.since - OVERLAP_MS, offset: 0 }).map(messageRecord),
    })),
    reading('check-updates', counted),
    reading('stats', counted),
    endpoint({
      method: 'POST',
      path: '/api/ai/chat/clear',
      body: z.object({ conversationId: z.string() }),
      handle({ user, body, push }) {
        const conversation = conversations.get(user.id, body.conversationId);
        messages.clear(conversation.id);
        tellChat(push, conversation, { event: 'conversation_updated' });
      },
    }),
    endpoint({
      method: 'DELETE',
      path: '/api/ai/chat/messages/:id',
      params,
      handle({ user, params, push }) {
        const message = messages.find(user.id, params.id);
        if (!message) {
          // Another tab may still be sending it.
          turns.refuse({
            userId: user.id,
            conversationId: conversations.main(user.id).id,
            clientId: params.id,
          });
          return gone();
        }
        messages.remove(message);
        const conversation = conversations.get(user.id, message.conversationId);
        tellChat(push, conversation, { event: 'message_deleted', ...idsOf(message) });
      },
    }),
    endpoint({
      method: 'PUT',
      path: '/api/ai/chat/messages/:id/feedback',
      params,
      // A refusal loses the rating for good, so that only a wrong one is refused.
      body: z.object({
        rating: z.enum(['up', 'down']).nullable(),
        reasons: z.array(wordsUpTo(200)).max(10).optional().catch(undefined),
        comment: wordsUpTo(2000).optional().catch(undefined),
      }),
      handle({ user, params, body: { rating, ...why }, push }) {
        const message = messages.get(user.id, params.id);
        const feedback: MessageFeedback | null = rating && { rating, ...why, updatedAt: iso(clock.now()) };
        messages.note(message, { feedback: feedback ?? undefined });
        const news = { ...idsOf(message), metadataPatch: { feedback } };
        const conversation = conversations.get(user.id, message.conversationId);
        // The device that has rated may have taken in an older rating meanwhile.
        tellChat(push, conversation, { event: 'message_updated', ...news }, { sourceClientId: null });
      },
    }),
    pictureEndpoint(service, '/api/ai/chat/upload-images', 20, (userId, id) => {
      // One that is only on the device so far has no name here.
      if (id && !isTempConversationId(id)) conversations.get(userId, id);
    }),
    ...(['GET', 'POST', 'DELETE'] as const).map((method) =>
      endpoint({
        method,
        path: '/api/ai/chat/messages/:id/favorite',
        params,
        handle({ user, params }) {
          const message = messages.get(user.id, params.id);
          if (method === 'GET') return { isFavorited: message.isFavorite === 1 };
          messages.save({ ...message, isFavorite: method === 'POST' ? 1 : 0 });
          return { isFavorited: method === 'POST' };
        },
      }),
    ),
  ];
}

type Asked = z.output<typeof filter> & { userId: string };
type Counts = Record<'total' | 'userMessages' | 'aiMessages' | 'conversationCount', number> &
  Record<'first' | 'last', number | null>;
