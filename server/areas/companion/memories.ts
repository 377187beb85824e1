import type { MemoryCategory, MemoryStats, UserMemory } from '../../../src/domain/companion/knowledge';
import { clock } from '../../../src/platform/clock';
import type { Db } from '../../core/database';

export const memoriesMigration = `
  CREATE TABLE memories (
    id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    content TEXT NOT NULL, category TEXT NOT NULL, tags TEXT NOT NULL DEFAULT '[]', at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX memories_of_user ON memories (user_id, at)`;

/** What was said for the journal stands in that day's entry, too. */
export const journalMigration = 'ALTER TABLE memories ADD COLUMN is_for_journal INTEGER NOT NULL DEFAULT 0';

interface NewMemory extends Pick<UserMemory, 'content' | 'tags'> {
  category: MemoryCategory;
  at?: number;
  isForJournal?: boolean;
}

interface Stored {
  id: number;
  content: string;
  category: MemoryCategory;
  tags: string;
  at: number;
}

/** What the assistant remembers of its users, the newest first. */
export function memoryStore(db: Db) {
  const add = db.prepare(
    'INSERT INTO memories (user_id, content, category, tags, at, is_for_journal) VALUES (?, ?, ?, ?, ?, ?)',
  );
  const list = db.prepare<[string], Stored>(
    'SELECT id, content, category, tags, at FROM memories WHERE user_id = ? ORDER BY at DESC, id DESC',
  );
  const remove = db.prepare('DELETE FROM memories WHERE user_id = ? AND id = ?');
  const count = db.prepare<[string], MemoryStats['byCategory'][number]>(
    'SELECT category, count(*) AS count FROM memories WHERE user_id = ? GROUP BY category ORDER BY category',
  );
  return {
    add(userId: string, { content, category, tags = [], at = clock.now(), isForJournal }: NewMemory): number {
      const row = [userId, content, category, JSON.stringify(tags), at, Number(!!isForJournal)];
      return Number(add.run(...row).lastInsertRowid);
    },
    list: (userId: string): UserMemory[] =>
      list.all(userId).map(({ at, tags, ...memory }) => ({
        ...memory,
        tags: JSON.parse(tags),
        sourceDate: new Date(at).toISOString(),
      })),
    /** False when it was gone already. */
    remove: (userId: string, id: number): boolean => remove.run(userId, id).changes > 0,
    stats(userId: string): MemoryStats {
      const byCategory = count.all(userId);
      return { totalCount: byCategory.reduce((sum, entry) => sum + entry.count, 0), byCategory };
    },
  };
}
