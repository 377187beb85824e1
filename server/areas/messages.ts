/*
 * Declares the messages area: its tables, its scenes, its endpoints and one route for tests. The
 * endpoint groups are built from the same service and joined into one list. The migrations create
 * direct chats with their messages and read marks, the makers' messages with one row per user,
 * feedback reports and wishes, and deleting a user takes the rows that refer to them along. The
 * first migration also inserts an account with the official address, by which the direct messages
 * later find the support.
 */
import { z } from 'zod';
import type { Area } from '../core/area';
import { onlyThisComputer } from '../core/onlyThisComputer';
import { directEndpoints } from './messages/directEndpoints';
import { OFFICIAL_EMAIL } from './messages/directMessages';
import { makersEndpoints } from './messages/makersEndpoints';
import { makersMessages } from './messages/makersMessages';
import { peopleEndpoints } from './messages/peopleEndpoints';
import { messageScenes } from './messages/scenes';
import { wishEndpoints } from './messages/wishEndpoints';

/**
 * What people write to each other and to the makers, and the makers to all. Whoever signs in with the official address
 * answers as the support. Notifications to a user's devices go out by `pushToDevices`.
 */
export const messages: Area = {
  name: 'messages',
  migrations: [
    `CREATE TABLE direct_chats (
      id TEXT PRIMARY KEY, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      other_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE, created_at INTEGER NOT NULL,
      UNIQUE (user_id, other_id)
    ) STRICT;
    CREATE INDEX direct_chats_of_other ON direct_chats (other_id);
    INSERT OR IGNORE INTO user (id, name, email, emailVerified, createdAt, updatedAt)
    VALUES ('corvanta', 'Corvanta', '${OFFICIAL_EMAIL}', 1, '2026-01-01T00:00:00.000Z', '2026-01-01T00:00:00.000Z')`,
    `ALTER TABLE direct_chats ADD COLUMN feedback_type TEXT;
    ALTER TABLE direct_chats ADD COLUMN feedback_locale TEXT;
    CREATE TABLE direct_messages (
      position INTEGER PRIMARY KEY, id TEXT NOT NULL UNIQUE,
      chat_id TEXT NOT NULL REFERENCES direct_chats(id) ON DELETE CASCADE,
      sender_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      text TEXT NOT NULL, images TEXT NOT NULL, sent_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX direct_messages_of_chat ON direct_messages (chat_id, position);
    CREATE INDEX direct_messages_of_sender ON direct_messages (sender_id);
    CREATE TABLE direct_reads (
      user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      chat_id TEXT NOT NULL REFERENCES direct_chats(id) ON DELETE CASCADE,
      up_to INTEGER NOT NULL, PRIMARY KEY (user_id, chat_id)
    ) STRICT;
    CREATE INDEX direct_reads_of_chat ON direct_reads (chat_id);
    CREATE TABLE system_messages (
      user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE, id TEXT NOT NULL,
      record TEXT NOT NULL, published_at INTEGER NOT NULL, is_read INTEGER NOT NULL,
      PRIMARY KEY (user_id, id)
    ) STRICT;
    CREATE INDEX system_messages_by_time ON system_messages (user_id, published_at);
    CREATE TABLE feedback_reports (
      id INTEGER PRIMARY KEY, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      report TEXT NOT NULL, sent_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX feedback_reports_of_user ON feedback_reports (user_id);
    CREATE TABLE wishes (
      id INTEGER PRIMARY KEY, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      title TEXT NOT NULL, content TEXT NOT NULL, images TEXT NOT NULL, sent_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX wishes_of_user ON wishes (user_id)`,
  ],
  scenes: messageScenes,
  // The direct and the makers' endpoints prepare their SQL statements while this runs, so the
  // tables from the migrations have to exist before it is called.
  endpoints: (service) => [
    ...makersEndpoints(service),
    ...directEndpoints(service),
    ...peopleEndpoints(service),
    ...wishEndpoints(service),
  ],
  routes(app, service) {
    // Outside test settings the route is not registered at all, rather than registered and
    // refusing.
    if (!service.settings.test) return;
    app.post('/test/news', onlyThisComputer, async (c) => {
      // A body without a title makes `parse` throw before anything is published. With only a title
      // "Hi", the link becomes null with type NONE, and the id below "news-Hi".
      const { title, ...link } = published.parse(await c.req.json());
      const none = { titleI18n: {}, summaryI18n: {}, contentI18n: {} };
      const id = `news-${title}`;
      // The id comes from the title, so publishing one title twice adds no second row for a user
      // who has it, though the pushes go out again.
      makersMessages(service).publish({ id, type: 'ANNOUNCEMENT', title, content: title, ...none, ...link });
      return c.json({ id });
    });
  },
};

/**
 * Stands below the route that uses it. That works because the route reads it only when a request
 * arrives, after the whole module has been evaluated.
 */
const published = z.object({
  title: z.string(),
  linkUrl: z.string().nullable().default(null),
  linkType: z.enum(['INTERNAL', 'EXTERNAL', 'NONE']).default('NONE'),
});
