/*
 * Lets a user read the makers' messages: page through them, open one, mark all as read and get the
 * unread count. Opening a message is what marks it as read, and the new count is then pushed to
 * the user. Rows become answers through `shown`, which needs the service's address for links to
 * the makers' own pages.
 */
import { z } from 'zod';
import { pushes } from '../../../src/domain/socket/protocol';
import type { Service } from '../../core/area';
import { type Call, type Endpoint, endpoint, gone } from '../../core/endpoint';
import { makersMessages, shown } from './makersMessages';

export function makersEndpoints(service: Service): Endpoint[] {
  const messages = makersMessages(service);
  /** The number stands on the tab of every device. */
  const tellCount = (userId: string, push: Call['push']) =>
    push(pushes.systemMessageUnreadCount, messages.countUnread(userId));

  return [
    endpoint({
      method: 'GET',
      path: '/api/messages',
      query: z.object({
        page: z.coerce.number().int().min(1).default(1),
        limit: z.coerce.number().int().min(1).max(100).default(20),
        includeRead: z.enum(['true', 'false']).default('true'),
      }),
      handle({ user, query: { page, limit, includeRead }, serviceUrl }) {
        // The query brings text, hence the comparison: any non-empty string, "false" included,
        // would count as true by itself. One message beyond the limit may come back and only
        // decides `hasMore`.
        const found = messages.list(user.id, { page, limit, includeRead: includeRead === 'true' });
        return {
          messages: found.slice(0, limit).map((message) => shown(message, serviceUrl)),
          hasMore: found.length > limit,
        };
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/messages/unread-count',
      handle: ({ user }) => ({ unreadCount: messages.countUnread(user.id) }),
    }),
    endpoint({
      method: 'GET',
      path: '/api/messages/:id',
      params: z.object({ id: z.string() }),
      handle({ user, params: { id }, serviceUrl, push }) {
        // Marking comes before reading, so the answer already says it is read. Opening it again
        // changes no row, and no count is pushed. An unknown id changes nothing either and ends as
        // gone below.
        if (messages.markRead(user.id, id)) tellCount(user.id, push);
        const message = messages.find(user.id, id);
        if (!message) throw gone();
        return shown(message, serviceUrl);
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/messages/mark-all-read',
      handle({ user, push }) {
        // The number of messages this call changed, 0 if all had been read. The unread count is
        // pushed in either case.
        const markedCount = messages.markAllRead(user.id);
        tellCount(user.id, push);
        return { markedCount };
      },
    }),
  ];
}
