import type { Project } from '../../src/domain/goals/project';
import { clock } from '../../src/platform/clock';
import type { Area } from '../core/area';
import { endpoint } from '../core/endpoint';

/** Only the projects that tasks belong to. */
export const goals: Area = {
  name: 'goals',
  migrations: [
    `CREATE TABLE projects (
      id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      title TEXT NOT NULL
    ) STRICT;
    CREATE INDEX projects_of_user ON projects (user_id)`,
    'ALTER TABLE projects ADD COLUMN updated_at INTEGER NOT NULL DEFAULT 0',
  ],
  endpoints({ db }) {
    const list = db.prepare<[string], Omit<Project, 'updatedAt'> & { updatedAt: number }>(`
      SELECT id, title, updated_at AS updatedAt FROM projects WHERE user_id = ? ORDER BY updated_at DESC, id`);
    return [
      endpoint({
        method: 'GET',
        path: '/api/projects',
        handle: ({ user }): Project[] =>
          list
            .all(user.id)
            .map((project) => ({ ...project, updatedAt: new Date(project.updatedAt).toISOString() })),
      }),
    ];
  },
  scenes: {
    everyday(user, { db }) {
      const add = db.prepare('INSERT INTO projects (user_id, title, updated_at) VALUES (?, ?, ?)');
      const titles = ['Grandma’s birthday', 'A calmer kitchen', 'Learn to swim', 'The photo albums'];
      for (const [weeksAgo, title] of titles.entries())
        add.run(user.id, title, clock.now() - weeksAgo * 7 * 86_400_000);
    },
  },
};
