import type { Area } from '../core/area';

/** Only the projects that tasks belong to. */
export const goals: Area = {
  name: 'goals',
  migrations: [
    `CREATE TABLE projects (
      id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      title TEXT NOT NULL
    ) STRICT;
    CREATE INDEX projects_of_user ON projects (user_id)`,
  ],
  scenes: {
    everyday(user, { db }) {
      const add = db.prepare('INSERT INTO projects (user_id, title) VALUES (?, ?)');
      for (const title of ['Grandma’s birthday', 'A calmer kitchen']) add.run(user.id, title);
    },
  },
};
