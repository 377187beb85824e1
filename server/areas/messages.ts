import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { Conversation } from '../../src/domain/chat/conversation';
import { clock } from '../../src/platform/clock';
import type { DMConversation } from '../../src/services/chat/conversationApi';
import type { Area } from '../core/area';
import type { Db } from '../core/database';
import { endpoint, refuse } from '../core/endpoint';

/** Answers the users' questions; whoever signs in with this address writes as Corvanta. */
const OFFICIAL_EMAIL = 'team@corvanta.example';

interface DirectChat {
  id: string;
  otherId: string;
  nickname: string;
  avatarUrl: string | null;
  createdAt: number;
}

/** What users write to each other; so far only between whom. */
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
  ],
  scenes: {
    everyday: (user, { db }) => void directChats(db).withOfficial(user.id),
  },
  endpoints({ db }) {
    const chats = directChats(db);
    return [
      endpoint({
        method: 'GET',
        path: '/api/conversations/dm',
        handle: ({ user }) => ({
          conversations: chats.list(user.id).map(
            ({ id, otherId, nickname, avatarUrl, createdAt }): DMConversation => ({
              id,
              // Anybody can begin a conversation, so it tells nobody's address.
              otherParticipant: { id: otherId, nickname, email: '', avatarUrl },
              lastMessage: null,
              updatedAt: new Date(createdAt).toISOString(),
            }),
          ),
        }),
      }),
      endpoint({
        method: 'POST',
        path: '/api/conversations/dm',
        body: z.object({ targetUserId: z.string() }),
        handle: ({ user, body }) => ({
          conversation: conversationRecord(user.id, chats.between(user.id, body.targetUserId)),
        }),
      }),
      endpoint({
        method: 'GET',
        path: '/api/conversations/dm/official',
        handle({ user }) {
          const chat = chats.withOfficial(user.id);
          return { conversation: conversationRecord(user.id, chat), officialUserId: chat.otherId };
        },
      }),
    ];
  },
};

function directChats(db: Db) {
  const findAll = db.prepare<[object], DirectChat>(`
    SELECT direct_chats.id, user.id AS otherId, name AS nickname, image AS avatarUrl, created_at AS createdAt
    FROM direct_chats JOIN user ON user.id = iif(user_id = @userId, other_id, user_id)
    WHERE @userId IN (user_id, other_id) ORDER BY created_at DESC, direct_chats.id`);
  const hasUser = db.prepare('SELECT 1 FROM user WHERE id = ?');
  const findOfficial = db.prepare<[string], string>('SELECT id FROM user WHERE email = ?').pluck();
  const add = db.prepare('INSERT INTO direct_chats (id, user_id, other_id, created_at) VALUES (?, ?, ?, ?)');
  const find = (userId: string, otherId: string) =>
    findAll.all({ userId }).find((chat) => chat.otherId === otherId);

  /** There is one for two people, whoever of them began it. */
  function between(userId: string, otherId: string): DirectChat {
    if (userId === otherId) throw refuse(400, 'You can’t write to yourself');
    if (!hasUser.get(otherId)) throw refuse(404, 'This user no longer exists');
    const known = find(userId, otherId);
    if (!known) add.run(randomUUID(), userId, otherId, clock.now());
    return known ?? (find(userId, otherId) as DirectChat);
  }

  return {
    list: (userId: string) => findAll.all({ userId }),
    between,
    withOfficial: (userId: string) => between(userId, findOfficial.get(OFFICIAL_EMAIL) ?? ''),
  };
}

function conversationRecord(userId: string, { id, nickname, createdAt }: DirectChat): Conversation {
  const time = new Date(createdAt).toISOString();
  return {
    id,
    userId,
    title: nickname,
    isMain: false,
    source: 'dm',
    createdAt: time,
    updatedAt: time,
    deletedAt: null,
    messageCount: 0,
    lastMessage: null,
  };
}
