import { rmSync } from 'node:fs';
import type { Service } from '../../core/area';
import { fileOf } from '../storage';

/** These tell nothing of where a picture is in use: the list of files, and answers that are kept for repeats. */
const NO_USE = ['files', 'replies', 'sync_operations'];

/** Removes those of a user's pictures that a text names, as far as no record names them any longer. */
export function removeUnusedPictures(service: Service, userId: string, text: string): void {
  const { db } = service;
  const names = new Set(
    Array.from(text.matchAll(/\/files\/(?:[\w-]+\/)?([0-9a-f-]{36}\.[a-z]{3,4})/g), ([, name = '']) => name),
  );
  if (!names.size) return;
  const uses = usesOf(service);
  for (const name of names) {
    const path = fileOf(service, userId, `/files/${name}`);
    if (!path || uses.some((use) => use.get({ userId, name }))) continue;
    db.prepare('DELETE FROM files WHERE name = ?').run(name);
    rmSync(path, { force: true });
  }
}

/** Any text of any table may name a picture, also of one that is added later. */
function usesOf({ db }: Service) {
  return db
    .prepare<[], { name: string; texts: string; isOwn: number }>(`
      SELECT tables.name, max(columns.name = 'user_id') AS isOwn,
        group_concat(format('instr("%w", @name)', columns.name), ' OR ') FILTER (WHERE columns.type LIKE 'text') AS texts
      FROM sqlite_schema AS tables JOIN pragma_table_info(tables.name) AS columns
      WHERE tables.type = 'table' GROUP BY tables.name HAVING texts IS NOT NULL`)
    .all()
    .filter(({ name }) => !NO_USE.includes(name))
    .map(({ name, texts, isOwn }) =>
      db.prepare(`SELECT 1 FROM "${name}" WHERE ${isOwn ? 'user_id' : '@userId'} = @userId AND (${texts})`),
    );
}
