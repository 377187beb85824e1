import { requestMigration } from '../../core/requestCounter';

export const chatMigrations = [
  `CREATE TABLE conversations (
    id TEXT PRIMARY KEY, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    title TEXT, source TEXT NOT NULL, is_main INTEGER NOT NULL, is_private INTEGER NOT NULL,
    task_id INTEGER REFERENCES tasks(id) ON DELETE SET NULL, chat_mode TEXT,
    created_at INTEGER NOT NULL, updated_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX conversations_of_user ON conversations (user_id, updated_at);
  CREATE UNIQUE INDEX main_conversations ON conversations (user_id) WHERE is_main;
  CREATE UNIQUE INDEX conversations_of_task ON conversations (task_id);

  CREATE TABLE chat_turns (
    id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    conversation_id TEXT NOT NULL REFERENCES conversations(id) ON DELETE CASCADE,
    client_id TEXT, status TEXT NOT NULL, tries INTEGER NOT NULL DEFAULT 0, outcome TEXT
  ) STRICT;
  CREATE UNIQUE INDEX chat_turns_by_client_id ON chat_turns (user_id, client_id);
  CREATE INDEX chat_turns_of_conversation ON chat_turns (conversation_id);
  CREATE INDEX running_chat_turns ON chat_turns (status) WHERE status = 'running';

  CREATE TABLE chat_messages (
    id TEXT PRIMARY KEY, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    conversation_id TEXT NOT NULL REFERENCES conversations(id) ON DELETE CASCADE,
    turn_id INTEGER REFERENCES chat_turns(id) ON DELETE SET NULL,
    client_id TEXT, role TEXT NOT NULL, text TEXT NOT NULL, metadata TEXT NOT NULL, images TEXT,
    category TEXT NOT NULL, is_favorite INTEGER NOT NULL DEFAULT 0, at INTEGER NOT NULL, stored_at INTEGER NOT NULL
  ) STRICT;
  CREATE UNIQUE INDEX chat_messages_by_client_id ON chat_messages (user_id, client_id);
  CREATE INDEX chat_messages_in_order ON chat_messages (conversation_id, at);
  CREATE INDEX chat_messages_of_user ON chat_messages (user_id, at);
  CREATE INDEX chat_messages_by_change ON chat_messages (user_id, stored_at);
  CREATE INDEX chat_messages_of_turn ON chat_messages (turn_id)`,
  `CREATE TABLE deleted_chat_messages (
    id TEXT PRIMARY KEY, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE, deleted_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX deleted_chat_messages_of_user ON deleted_chat_messages (user_id, deleted_at)`,
  'ALTER TABLE conversations ADD COLUMN titled_at INTEGER NOT NULL DEFAULT 0',
  // Devices that did not hear of it learn it by their next pull; and of a reply nothing may be left with its turn.
  `CREATE TRIGGER remember_deleted_chat_message AFTER DELETE ON chat_messages
  BEGIN
    UPDATE chat_turns SET outcome = NULL WHERE id = old.turn_id AND status = 'done' AND old.role = 'model';
    UPDATE change_clock SET now = now + 1;
    INSERT INTO deleted_chat_messages SELECT old.id, old.user_id, now FROM change_clock
    WHERE EXISTS (SELECT 1 FROM conversations JOIN user ON user.id = user_id
      WHERE conversations.id = old.conversation_id AND NOT is_private);
  END`,
  requestMigration('model_requests'),
  // Words that are deleted before they have an answer get none, and leave nothing.
  `CREATE INDEX noted_chat_turns ON chat_turns (status) WHERE status = 'noted';
  CREATE TRIGGER end_turn_of_deleted_words AFTER DELETE ON chat_messages WHEN old.role = 'user'
  BEGIN
    UPDATE chat_turns SET status = 'done', outcome = NULL WHERE id = old.turn_id AND status = 'noted'
      AND NOT EXISTS (SELECT 1 FROM chat_messages WHERE turn_id = old.turn_id);
  END`,
];
