import { z } from 'zod';
import type { QuillbeamHistoryPage } from '../../../src/domain/quillbeam/queueItem';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, gone, refuse } from '../../core/endpoint';
import { recordId } from '../../core/input';
import { conversationStore } from '../chat/conversationStore';
import { desktopQueue } from './desktopQueue';
import { desktopTokens } from './desktopTokens';
import { healthOf } from './playedBot';

const conversationId = z.string().max(100);

/** What the user asks of the bot on their computer, and what it answers. */
export function queueEndpoints({ db }: Service): Endpoint[] {
  const queue = desktopQueue(db);
  const tokens = desktopTokens(db);
  const conversations = conversationStore(db);
  return [
    endpoint({
      method: 'POST',
      path: '/api/desktop-queue/send',
      body: z.object({
        prompt: z.string().trim().min(1).max(100_000),
        conversationId: conversationId.nullish(),
        workDir: z.string().max(4096).nullish(),
      }),
      handle({ user, body: { prompt, conversationId: of = null, workDir = null } }) {
        if (!tokens.find(user.id)) throw refuse(409, 'Connect the desktop bot first');
        if (of !== null) {
          conversations.get(user.id, of);
          conversations.touch(of, clock.now());
        }
        return { id: queue.add(user.id, { prompt, conversationId: of, workDir }) };
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/desktop-queue/status/:id',
      params: z.object({ id: recordId }),
      handle({ user, params }) {
        const item = queue.find(user.id, params.id);
        if (!item) throw gone();
        return item;
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/desktop-queue/history',
      query: z.object({
        cursor: recordId.optional(),
        conversationId: conversationId.optional(),
        limit: z.coerce.number().int().min(1).max(100).default(20),
      }),
      handle({ user, query: { cursor, conversationId: of = null, limit } }): QuillbeamHistoryPage {
        const found = queue.before(user.id, { cursor, conversationId: of, limit: limit + 1 });
        const items = found.slice(0, limit);
        const hasMore = found.length > limit;
        return { items, pagination: { hasMore, nextCursor: hasMore ? String(items.at(-1)?.id) : null } };
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/desktop-queue/health',
      handle: ({ user }) => healthOf(tokens.find(user.id) !== null),
    }),
  ];
}
