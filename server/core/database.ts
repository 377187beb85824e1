import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import Database from 'better-sqlite3';

export type Db = Database.Database;

export function openDatabase(dataDir: string): Db {
  mkdirSync(dataDir, { recursive: true, mode: 0o700 });
  const db = new Database(join(dataDir, 'corvanta.db'));
  logAhead(db);
  db.pragma('synchronous = NORMAL');
  db.pragma('foreign_keys = ON');
  db.pragma('busy_timeout = 5000');
  // The database's own comparison takes only English letters in either case, and each blank and line break as it is.
  db.function('mentions', { deterministic: true }, (text, words) =>
    Number(foldText(String(text)).includes(foldText(String(words)))),
  );
  return db;
}

/** Another instance may do the same on new data, and this waits for nobody by itself. */
function logAhead(db: Db, tries = 100): void {
  try {
    db.pragma('journal_mode = WAL');
  } catch (error) {
    if (tries === 0 || (error as { code?: string }).code !== 'SQLITE_BUSY') throw error;
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 20);
    logAhead(db, tries - 1);
  }
}

const foldText = (text: string) => text.toLowerCase().replace(/\s+/g, ' ');

/** Runs the steps of an area that this database has not seen yet. */
export function migrate(db: Db, area: string, steps: string[]): void {
  db.exec('CREATE TABLE IF NOT EXISTS migrations (area TEXT PRIMARY KEY, step INTEGER NOT NULL) STRICT');
  db.transaction(() => {
    const done = db.prepare('SELECT step FROM migrations WHERE area = ?').pluck().get(area) as
      | number
      | undefined;
    for (const step of steps.slice(done ?? 0)) db.exec(step);
    db.prepare('INSERT OR REPLACE INTO migrations (area, step) VALUES (?, ?)').run(area, steps.length);
  }).immediate();
}

/** The session library keeps its transactions open across awaits, on this same connection: write none into them. */
export async function whenIdle(db: Db): Promise<void> {
  while (db.inTransaction) await new Promise(setImmediate);
}
