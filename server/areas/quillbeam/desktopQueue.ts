import type { QuillbeamQueueItem } from '../../../src/domain/quillbeam/queueItem';
import { clock } from '../../../src/platform/clock';
import type { Db } from '../../core/database';
import { workOn } from './playedBot';

interface Asked {
  conversationId: string | null;
  prompt: string;
  workDir: string | null;
}

interface StoredRequest extends Asked {
  id: number;
  askedAt: number;
}

interface Page {
  cursor?: number;
  conversationId: string | null;
  limit: number;
}

/** What was asked of the bot. What it has made of it is never stored, as it follows from the time. */
export function desktopQueue(db: Db) {
  const select = `
    SELECT id, conversation_id AS conversationId, prompt, work_dir AS workDir, asked_at AS askedAt
    FROM desktop_requests WHERE user_id = @userId`;
  const find = db.prepare<[object], StoredRequest>(`${select} AND id = @id`);
  const findBefore = db.prepare<[object], StoredRequest>(`
    ${select} AND conversation_id IS @conversationId AND (@cursor IS NULL OR id < @cursor)
    ORDER BY id DESC LIMIT @limit`);
  const add = db.prepare(`
    INSERT INTO desktop_requests (user_id, conversation_id, prompt, work_dir, asked_at)
    VALUES (@userId, @conversationId, @prompt, @workDir, @askedAt)`);
  return {
    add: (userId: string, asked: Asked, askedAt = clock.now()): number =>
      Number(add.run({ ...asked, userId, askedAt }).lastInsertRowid),
    find(userId: string, id: number): QuillbeamQueueItem | null {
      const request = find.get({ userId, id });
      return request ? toItem(request) : null;
    },
    /** The newest first. */
    before: (userId: string, { cursor = undefined, ...page }: Page): QuillbeamQueueItem[] =>
      findBefore.all({ userId, cursor: cursor ?? null, ...page }).map(toItem),
  };
}

function toItem({ workDir, askedAt, ...request }: StoredRequest): QuillbeamQueueItem {
  const now = clock.now();
  const { endedAfter, ...work } = workOn(request.prompt, workDir, now - askedAt);
  const time = (at: number) => new Date(at).toISOString();
  const completedAt = endedAfter === undefined ? null : time(askedAt + endedAfter);
  return { ...request, ...work, createdAt: time(askedAt), updatedAt: completedAt ?? time(now), completedAt };
}
