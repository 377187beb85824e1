/*
 * Stores the makers' messages with one row per user and message, so that each user has a read
 * state of their own. `deliver` gives a message to one user, `publish` to all existing ones with a
 * push to each. The text is kept as JSON and becomes readable through `shown`, both for pushes and
 * for answers to requests. The primary key of user and message id, with inserts that ignore
 * duplicates, makes repeated delivery harmless.
 */
import type { SystemMessage } from '../../../src/domain/messages/systemMessage';
import { pushes } from '../../../src/domain/socket/protocol';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';

/** What the makers write; an external link may begin with "/", for their own website. */
export type News = Omit<SystemMessage, 'isRead' | 'publishedAt' | 'receivedAt'>;

/**
 * A row as it is read back: `record` is the news as JSON, `isRead` is 0 or 1, and `publishedAt` is
 * in milliseconds.
 */
interface StoredNews {
  record: string;
  isRead: number;
  publishedAt: number;
}

/** The makers' messages, each once for every user whom it has reached. */
export function makersMessages({ db, sockets, url }: Service) {
  const add = db.prepare(
    'INSERT OR IGNORE INTO system_messages VALUES (@userId, @id, @record, @at, @isRead)',
  );
  // Covers the users that exist at this moment. Somebody who signs up later gets the message only
  // through `deliver`.
  const addForAll = db.prepare(
    'INSERT OR IGNORE INTO system_messages SELECT user.id, @id, @record, @at, 0 FROM user',
  );
  const receivers = db.prepare<[string], string>('SELECT user_id FROM system_messages WHERE id = ?').pluck();
  const list = db.prepare<[object], StoredNews>(`
    SELECT record, is_read AS isRead, published_at AS publishedAt FROM system_messages
    WHERE user_id = @userId AND is_read <= @mostRead ORDER BY published_at DESC, id LIMIT @limit OFFSET @offset`);
  const find = db.prepare<[string, string], StoredNews>(`
    SELECT record, is_read AS isRead, published_at AS publishedAt FROM system_messages
    WHERE user_id = ? AND id = ?`);
  // The last condition makes the number of changes tell whether the message was unread until now.
  const readOne = db.prepare(
    'UPDATE system_messages SET is_read = 1 WHERE user_id = ? AND id = ? AND is_read = 0',
  );
  const readAll = db.prepare('UPDATE system_messages SET is_read = 1 WHERE user_id = ? AND is_read = 0');
  const count = db
    .prepare<[string], number>('SELECT count(*) FROM system_messages WHERE user_id = ? AND is_read = 0')
    .pluck();
  const countUnread = (userId: string) => count.get(userId) ?? 0;

  return {
    countUnread,

    deliver(userId: string, news: News, { at = clock.now(), isRead = false } = {}): void {
      add.run({ userId, id: news.id, record: JSON.stringify(news), at, isRead: Number(isRead) });
    },

    /** Reaches every user, at once on the devices that are connected. */
    publish(news: News): void {
      // One time for all rows and for the pushed message, so every device shows the same.
      const at = clock.now();
      const record = JSON.stringify(news);
      addForAll.run({ id: news.id, record, at });
      const message = shown({ record, isRead: 0, publishedAt: at }, url);
      // Takes everyone who has the message, including those who had it before this call. The count
      // is worked out for each user after the insert, so it includes the new message.
      for (const userId of receivers.all(news.id)) {
        sockets.push(userId, pushes.systemMessageNew, { payload: { message } });
        sockets.push(userId, pushes.systemMessageUnreadCount, countUnread(userId));
      }
    },

    /** One more than asked for tells whether there are further ones. */
    list(
      userId: string,
      { page, limit, includeRead }: { page: number; limit: number; includeRead: boolean },
    ) {
      // Page 3 with a limit of 20 skips 40 rows and reads up to 21.
      const range = { limit: limit + 1, offset: (page - 1) * limit };
      return list.all({ userId, mostRead: Number(includeRead), ...range });
    },

    find: (userId: string, id: string) => find.get(userId, id),
    markRead: (userId: string, id: string) => readOne.run(userId, id).changes,
    markAllRead: (userId: string) => readAll.run(userId).changes,
  };
}

/**
 * Puts the service's address before an external link that begins with "/": "/blog/starting-small"
 * becomes an address on the makers' website. An internal link such as "/changelog" stays a path,
 * and a null link stays null. As this happens on reading, the stored record doesn't depend on the
 * address.
 */
export function shown({ record, isRead, publishedAt }: StoredNews, serviceUrl: string): SystemMessage {
  const news: News = JSON.parse(record);
  const isOwnPage = news.linkType === 'EXTERNAL' && news.linkUrl?.startsWith('/');
  return {
    ...news,
    linkUrl: isOwnPage ? `${serviceUrl}${news.linkUrl}` : news.linkUrl,
    isRead: !!isRead,
    publishedAt: new Date(publishedAt).toISOString(),
  };
}
