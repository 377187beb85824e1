/*
 * Keeps the conversations between two people in the database and holds the rules for them: one
 * conversation per pair, visible only to these two, with message times that strictly rise.
 * `directMessages` prepares its statements once and returns functions over them. `between` and
 * `get` take the user and settle who may see what, whereas `send`, `history`, `keepFeedbackType`
 * and `markRead` trust the chat id they get, so callers go through one of the first two
 * beforehand. Reading is recorded as one position per user and chat, and unread messages are
 * counted from there.
 */
import { randomUUID } from 'node:crypto';
import type { MessageImage } from '../../../src/domain/chat/chatMessage';
import { clock } from '../../../src/platform/clock';
import type { Db } from '../../core/database';
import { gone, refuse } from '../../core/endpoint';

/** Answers the users' questions; whoever signs in with this address writes as Corvanta. */
export const OFFICIAL_EMAIL = 'team@corvanta.example';

/** A conversation as one of its two people sees it. */
export interface DirectChat {
  id: string;
  /**
   * Depends on who is looking: each of the two sees the other one here.
   */
  otherId: string;
  nickname: string;
  avatarUrl: string | null;
  createdAt: number;
  /**
   * Null until a type has been chosen for the conversation.
   */
  feedbackType: string | null;
  /**
   * Null when there is no message yet; empty when the last one has only pictures.
   */
  lastText: string | null;
  lastAt: number | null;
}

export interface StoredMessage {
  id: string;
  senderId: string;
  text: string;
  /** JSON. */
  images: string;
  /**
   * Milliseconds. Within a conversation each message is later than the one stored before it.
   */
  sentAt: number;
}

interface Words {
  text: string;
  images?: MessageImage[];
  /**
   * The id the sender wishes for the message, so that a repetition can be recognised.
   */
  name?: string;
  /**
   * The wished time, now if left out. It is raised when the conversation already has a later one:
   * with a last message at 1000, a wish for 990 is stored as 1001.
   */
  at?: number;
}

/** What two people write to each other. */
export function directMessages(db: Db) {
  const chatsOf = (where: string) => `
    SELECT chat.id, user.id AS otherId, name AS nickname, image AS avatarUrl, created_at AS createdAt,
      feedback_type AS feedbackType, text AS lastText, sent_at AS lastAt
    FROM direct_chats AS chat JOIN user ON user.id = iif(user_id = @userId, other_id, user_id)
    LEFT JOIN direct_messages AS last
      ON last.position = (SELECT max(position) FROM direct_messages WHERE chat_id = chat.id)
    WHERE ${where}`;
  const findAll = db.prepare<[object], DirectChat>(`
    ${chatsOf('@userId IN (user_id, other_id)')} ORDER BY coalesce(sent_at, created_at) DESC, chat.id`);
  const findChat = db.prepare<[object], DirectChat>(
    chatsOf('chat.id = @id AND @userId IN (user_id, other_id)'),
  );
  // Matches the pair in either order, whoever began the conversation.
  const findBetween = db.prepare<[object], DirectChat>(
    chatsOf('(user_id, other_id) IN (VALUES (@userId, @otherId), (@otherId, @userId))'),
  );
  const hasUser = db.prepare('SELECT 1 FROM user WHERE id = ?');
  const findOfficial = db.prepare<[string], string>('SELECT id FROM user WHERE email = ?').pluck();
  const addChat = db.prepare(
    'INSERT INTO direct_chats (id, user_id, other_id, created_at) VALUES (?, ?, ?, ?)',
  );
  const keepType = db.prepare('UPDATE direct_chats SET feedback_type = ?, feedback_locale = ? WHERE id = ?');
  const add = db.prepare(`
    INSERT INTO direct_messages (id, chat_id, sender_id, text, images, sent_at)
    VALUES (@id, @chatId, @senderId, @text, @images, @sentAt)`);
  const findSent = db.prepare<[string], StoredMessage & { chatId: string }>(`
    SELECT id, sender_id AS senderId, text, images, sent_at AS sentAt, chat_id AS chatId
    FROM direct_messages WHERE id = ?`);
  // Goes by position, the order of storing.
  const lastTime = db
    .prepare<[string], number | null>(
      'SELECT sent_at FROM direct_messages WHERE chat_id = ? ORDER BY position DESC LIMIT 1',
    )
    .pluck();
  // Counts back from the newest, so page 2 of 20 skips 20 rows and reads up to 21.
  const history = db.prepare<[string, number, number], StoredMessage>(`
    SELECT id, sender_id AS senderId, text, images, sent_at AS sentAt FROM direct_messages
    WHERE chat_id = ? ORDER BY position DESC LIMIT ? OFFSET ?`);
  // `max` without grouping gives one row even for an empty conversation, so 0 is written then. The
  // primary key on user and chat makes a later mark replace the earlier one.
  const markRead = db.prepare(`
    INSERT OR REPLACE INTO direct_reads
    SELECT @userId, @chatId, coalesce(max(position), 0) FROM direct_messages WHERE chat_id = @chatId`);
  const countUnread = db
    .prepare<[object], number>(`
      SELECT count(*) FROM direct_chats AS chat JOIN direct_messages ON chat_id = chat.id
      WHERE @userId IN (user_id, other_id) AND coalesce(@chatId, chat.id) = chat.id AND sender_id != @userId
        AND position > coalesce((SELECT up_to FROM direct_reads WHERE user_id = @userId AND chat_id = chat.id), 0)`)
    .pluck();

  /** There is one for two people, whoever of them began it. */
  function between(userId: string, otherId: string): DirectChat {
    // Both checks come before the search, so no row is ever created for a pair that can't write to
    // each other.
    if (userId === otherId) throw refuse(400, 'You can’t write to yourself');
    if (!hasUser.get(otherId)) throw gone();
    const people = { userId, otherId };
    const known = findBetween.get(people);
    // The table's UNIQUE covers only one order of the two people, so it is the search in both
    // orders that prevents a second conversation. Nothing is awaited between search and insert,
    // and it should stay that way.
    if (!known) addChat.run(randomUUID(), userId, otherId, clock.now());
    // A new conversation is read back, because the nickname and picture come from the join.
    return known ?? (findBetween.get(people) as DirectChat);
  }

  return {
    list: (userId: string) => findAll.all({ userId }),
    between,
    withOfficial: (userId: string) => between(userId, findOfficial.get(OFFICIAL_EMAIL) ?? ''),

    /** Only its two people know that it exists. */
    get(userId: string, id: string): DirectChat {
      const chat = findChat.get({ userId, id });
      // The same answer for an unknown id and for somebody else's conversation, so neither can be
      // told from the other.
      if (!chat) throw gone();
      return chat;
    },

    keepFeedbackType: (chatId: string, type: string, locale: string) => keepType.run(type, locale, chatId),

    /** Under a name of the sender's the message is stored once, however often it comes. */
    send(
      chatId: string,
      senderId: string,
      { text, images = [], name, at = clock.now() }: Words,
    ): StoredMessage {
      const known = name ? findSent.get(name) : undefined;
      // Only the same sender in the same conversation gets the earlier message back; its text wins
      // over the repeated one.
      if (known?.senderId === senderId && known.chatId === chatId) return known;
      // Ids are unique in the whole table. A name already taken by another sender or in another
      // conversation is therefore dropped for a random id, and the message is still stored.
      const id = name && !known ? name : randomUUID();
      // Devices put them in order by their times.
      const sentAt = Math.max(at, (lastTime.get(chatId) ?? 0) + 1);
      const message = { id, senderId, text, images: JSON.stringify(images), sentAt };
      // `position` is not given, so SQLite assigns it, and the order of inserting becomes the
      // order of the conversation.
      add.run({ ...message, chatId });
      return message;
    },

    /** One more than a page tells whether there are older ones. */
    history: (chatId: string, page: number, pageSize: number) =>
      history.all(chatId, pageSize + 1, (page - 1) * pageSize),

    markRead: (userId: string, chatId: string) => markRead.run({ userId, chatId }),
    countUnread: (userId: string, chatId: string | null = null) => countUnread.get({ userId, chatId }) ?? 0,
  };
}
