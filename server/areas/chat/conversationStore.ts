import { randomUUID } from 'node:crypto';
import type { Conversation } from '../../../src/domain/chat/conversation';
import { previewText } from '../../../src/domain/chat/previewText';
import { clock } from '../../../src/platform/clock';
import type { Db } from '../../core/database';
import { sharedBy } from '../../core/sharedBy';
import { unknownRecord } from '../../core/simpleRecords';
import { DAY_MS, iso } from '../../core/wallClock';

/** A row of the table `conversations`, with what belongs to it; times are milliseconds. */
export interface StoredConversation {
  id: string;
  userId: string;
  title: string | null;
  source: string;
  isMain: number;
  /** 1 for a privacy chat, which is only ever shown to whoever names it. */
  isPrivate: number;
  taskId: number | null;
  taskTitle: string | null;
  /** "plan", or "asleep" until the device knows; a brainstorm is its own affair. */
  chatMode: string | null;
  createdAt: number;
  updatedAt: number;
  /** 0 until somebody names it. */
  titledAt: number;
  messageCount: number;
  lastMessage: string | null;
}

const SELECT = `
  SELECT conversations.id, conversations.user_id AS userId, conversations.title, source, is_main AS isMain,
    is_private AS isPrivate, task_id AS taskId, tasks.title AS taskTitle, chat_mode AS chatMode,
    conversations.created_at AS createdAt, conversations.updated_at AS updatedAt, titled_at AS titledAt,
    (SELECT count(*) FROM chat_messages WHERE conversation_id = conversations.id) AS messageCount,
    (SELECT json_object('content', text, 'timestamp', at, 'role', role) FROM chat_messages
      WHERE conversation_id = conversations.id ORDER BY at DESC LIMIT 1) AS lastMessage
  FROM conversations LEFT JOIN tasks ON tasks.id = task_id`;

export const conversationStore = sharedBy((db: Db) => {
  const findBy = (which: string) =>
    db.prepare<unknown[], StoredConversation>(`${SELECT} WHERE conversations.user_id = ? AND ${which}`);
  const find = findBy('conversations.id = ?');
  const findMain = findBy('is_main');
  const findOfTask = findBy('task_id = ?');
  const findFeedback = findBy("source = 'feedback'");
  const findAll = findBy(`NOT is_private AND source = coalesce(?, source)
    ORDER BY conversations.updated_at DESC, conversations.id`);
  const insert = db.prepare(`
    INSERT INTO conversations (id, user_id, title, source, is_main, is_private, task_id, chat_mode, created_at, updated_at)
    VALUES (@id, @userId, @title, @source, @isMain, @isPrivate, @taskId, @chatMode, @createdAt, @updatedAt)`);
  const rename = db.prepare(`
    UPDATE conversations SET title = @title, titled_at = @at, updated_at = @now WHERE id = @id AND titled_at <= @at`);
  const setMode = db.prepare('UPDATE conversations SET chat_mode = ? WHERE id = ?');
  // What a scene tells lies before the making of its conversation.
  const touch = db.prepare(`
    UPDATE conversations SET created_at = min(created_at, @at), updated_at = max(updated_at, @at) WHERE id = @id`);
  const remove = db.prepare('DELETE FROM conversations WHERE id = ?');
  const findOldPrivate = db.prepare<[number], Pick<StoredConversation, 'id' | 'userId'>>(
    'SELECT id, user_id AS userId FROM conversations WHERE is_private AND updated_at < ?',
  );
  const findWords = db
    .prepare<[string], string | null>(
      "SELECT group_concat(concat_ws(' ', images, metadata, text)) FROM chat_messages WHERE conversation_id = ?",
    )
    .pluck();

  const get = (userId: string, id: string): StoredConversation => find.get(userId, id) ?? unknownRecord();

  function add(userId: string, fields: Partial<StoredConversation> = {}): StoredConversation {
    const now = clock.now();
    const id = randomUUID();
    const plain = { title: null, source: 'chat', isMain: 0, isPrivate: 0, taskId: null, chatMode: null };
    insert.run({ ...plain, createdAt: now, updatedAt: now, ...fields, id, userId });
    return get(userId, id);
  }

  return {
    get,
    add,
    /** All but the privacy chats, the newest first. */
    list: (userId: string, source: string | null) => findAll.all(userId, source),
    main: (userId: string) => findMain.get(userId) ?? add(userId, { isMain: 1 }),
    ofTask: (userId: string, taskId: number, title: string) =>
      findOfTask.get(userId, taskId) ?? add(userId, { taskId, title }),
    feedback: (userId: string) => findFeedback.get(userId) ?? add(userId, { source: 'feedback' }),
    /** Answers whether it has this title now: a later one stays. */
    rename: (id: string, title: string, at = clock.now()): boolean =>
      rename.run({ id, title, at, now: clock.now() }).changes > 0,
    setMode: (id: string, mode: string | null) => setMode.run(mode, id),
    touch: (id: string, at: number) => touch.run({ id, at }),
    remove: (id: string) => remove.run(id),
    /** All that may name a picture in it. */
    wordsOf: (id: string) => findWords.get(id) ?? '',
    /** A device deletes its privacy chat when it leaves it; these never came to it. */
    oldPrivate: () => findOldPrivate.all(clock.now() - DAY_MS),
  };
});

/** What devices get. */
export function conversationRecord(row: StoredConversation): Conversation {
  const { isPrivate, taskId, taskTitle, chatMode, titledAt, lastMessage, ...plain } = row;
  const last = lastMessage === null ? null : JSON.parse(lastMessage);
  return {
    ...plain,
    isMain: row.isMain === 1,
    ...(isPrivate === 1 && { isTemporary: true }),
    ...(taskId !== null && { taskId, task: { id: taskId, title: taskTitle ?? '' } }),
    // Left out, it keeps the mode that the device knows.
    ...(chatMode && { chatMode: chatMode === 'plan' ? chatMode : null }),
    createdAt: iso(row.createdAt),
    updatedAt: iso(row.updatedAt),
    clientUpdatedAt: iso(titledAt),
    deletedAt: null,
    lastMessage: last && {
      content: last.role === 'user' ? last.content : previewText(last.content),
      timestamp: iso(last.timestamp),
      role: last.role === 'user' ? 'user' : 'assistant',
    },
  };
}
