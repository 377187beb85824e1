/** The migration that makes a kind's table. SQL reads a field of it by `fields ->> '$.price'`. */
export const recordTable = (table: string): string => `
  CREATE TABLE ${table} (
    id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    client_id TEXT, fields TEXT NOT NULL, created_at INTEGER NOT NULL, changed_at INTEGER NOT NULL,
    field_times TEXT, stored_at INTEGER NOT NULL
  ) STRICT;
  ${indexes(table)}`;

/**
 * The migration that makes one of an older table, which others may refer to. `fields` says by SQL where each field comes
 * from, and `columns` which columns go.
 */
export const asRecordTable = (table: string, fields: Record<string, string>, columns: string[]): string => `
  ALTER TABLE ${table} ADD COLUMN client_id TEXT;
  ALTER TABLE ${table} ADD COLUMN fields TEXT NOT NULL DEFAULT '{}';
  ALTER TABLE ${table} ADD COLUMN created_at INTEGER NOT NULL DEFAULT 0;
  ALTER TABLE ${table} ADD COLUMN changed_at INTEGER NOT NULL DEFAULT 0;
  ALTER TABLE ${table} ADD COLUMN field_times TEXT;
  ALTER TABLE ${table} ADD COLUMN stored_at INTEGER NOT NULL DEFAULT 0;
  UPDATE ${table} SET created_at = unixepoch() * 1000, changed_at = unixepoch() * 1000,
    fields = json_object(${Object.entries(fields).flatMap(([name, sql]) => [`'${name}'`, sql])});
  ${columns.map((column) => `ALTER TABLE ${table} DROP COLUMN ${column};`).join('')}
  ${indexes(table)}`;

const indexes = (table: string) => `
  CREATE INDEX ${table}_by_change ON ${table} (user_id, stored_at);
  CREATE UNIQUE INDEX ${table}_by_client_id ON ${table} (user_id, client_id)`;

/** The migration for what was deleted of all kinds. */
export const DELETED_RECORDS = `
  CREATE TABLE deleted_records (
    kind TEXT NOT NULL, id INTEGER NOT NULL, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    client_id TEXT, stored_at INTEGER NOT NULL, PRIMARY KEY (kind, id)
  ) STRICT;
  CREATE INDEX deleted_records_by_change ON deleted_records (user_id, kind, stored_at)`;
