import type { ChatMessageMetadata } from '../../../src/domain/chat/chatMetadata';
import type { ServedTurn } from '../../../src/services/chat/chatTurnReply';
import type { Db } from '../../core/database';

/** What a turn has led to; `replies` wait to be shown in the conversation. */
export interface TurnOutcome {
  reply: ServedTurn;
  replies: { id: string; clientId: string; text: string; metadata: ChatMessageMetadata }[];
}

interface StoredTurn {
  id: number;
  userId: string;
  conversationId: string;
  /** "noted": the user's words are there, and nothing was done yet. */
  status: 'noted' | 'running' | 'done' | 'failed';
  /** JSON of a `TurnOutcome`, or of the `TurnInput` that is noted; null once its words or its reply were deleted. */
  outcome: string | null;
}

const SELECT = `
  SELECT id, user_id AS userId, conversation_id AS conversationId, status, outcome FROM chat_turns`;

export function turnStore(db: Db) {
  const find = db.prepare<[object], StoredTurn>(`
    ${SELECT} WHERE id = coalesce(
      (SELECT turn_id FROM chat_messages WHERE user_id = @userId AND client_id = @clientId),
      (SELECT id FROM chat_turns WHERE user_id = @userId AND client_id = @clientId))`);
  const get = db.prepare<[number | null], StoredTurn>(`${SELECT} WHERE id = ?`);
  const findRunning = db.prepare<[], StoredTurn>(`${SELECT} WHERE status = 'running'`);
  const begin = db.prepare<[object], { turnId: number; tries: number }>(`
    INSERT INTO chat_turns (id, user_id, conversation_id, client_id, status, tries)
    VALUES (@id, @userId, @conversationId, @clientId, 'running', 1)
    ON CONFLICT (id) DO UPDATE SET status = 'running', outcome = NULL, tries = tries + 1
    RETURNING id AS turnId, tries`);
  const note = db
    .prepare<[object], number>(`
      INSERT INTO chat_turns (user_id, conversation_id, client_id, status, outcome)
      VALUES (@userId, @conversationId, @clientId, 'noted', @input) RETURNING id`)
    .pluck();
  const refuse = db.prepare<[object]>(`
    INSERT INTO chat_turns (user_id, conversation_id, client_id, status)
    VALUES (@userId, @conversationId, @clientId, 'done') ON CONFLICT DO NOTHING`);
  // What ends the service each time is not tried for ever.
  const takeNoted = db.prepare<[], StoredTurn>(`
    UPDATE chat_turns SET tries = tries + 1 WHERE status = 'noted' AND tries < 3
    RETURNING id, user_id AS userId, conversation_id AS conversationId, status, outcome`);
  const save = db.prepare('UPDATE chat_turns SET status = ?, outcome = ? WHERE id = ?');

  return {
    /** By any of the messages that were sent as one turn. */
    find: (userId: string, clientId: string | null) => find.get({ userId, clientId }),
    get: (id: number | null) => get.get(id),
    running: () => findRunning.all(),
    note: (turn: { userId: string; conversationId: string; clientId: string; input: string }) =>
      note.get(turn) as number,
    /** Words that are deleted before they have come get no turn; among several that were sent together, only the others do. */
    refuse: (words: { userId: string; conversationId: string; clientId: string }) => refuse.run(words),
    takeNoted: () => takeNoted.all(),
    /** What is being written in a conversation, the newest first. */
    underWay: (conversationId: string) =>
      findRunning
        .all()
        .filter((turn) => turn.conversationId === conversationId && turn.outcome)
        .flatMap(({ outcome }) => (JSON.parse(`${outcome}`) as TurnOutcome).replies)
        .reverse(),
    /** A new turn, or with its id another try at one. */
    begin: (turn: { id?: number; userId: string; conversationId: string; clientId: string | null }) =>
      begin.get({ id: null, ...turn }) as { turnId: number; tries: number },
    save: (id: number, status: StoredTurn['status'], outcome: TurnOutcome | null) =>
      save.run(status, outcome && JSON.stringify(outcome), id),
  };
}
