import type { Area } from '../core/area';
import { recordEndpoints } from '../core/recordEndpoints';
import { asRecordTable, recordTable } from '../core/recordTables';
import { goalRecords } from './goals/goalRecords';
import { projectEndpoints } from './goals/projectEndpoints';
import { goalScenes } from './goals/scenes';

/** The user's goals, the projects that lead to them, and the milestones on the way. */
export const goals: Area = {
  name: 'goals',
  migrations: [
    `CREATE TABLE projects (
      id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      title TEXT NOT NULL
    ) STRICT;
    CREATE INDEX projects_of_user ON projects (user_id)`,
    'ALTER TABLE projects ADD COLUMN updated_at INTEGER NOT NULL DEFAULT 0',
    asRecordTable(
      'projects',
      {
        title: 'title',
        description: 'NULL',
        icon: `'folder'`,
        color: `'#50C878'`,
        goalId: 'NULL',
        dueDate: 'NULL',
        status: `'ACTIVE'`,
      },
      ['title', 'updated_at'],
    ),
    `${recordTable('goals')};
    ${recordTable('milestones')}`,
  ],
  endpoints: (service) => [
    ...recordEndpoints('/api/goals', goalRecords(service)),
    ...projectEndpoints(service),
  ],
  scenes: goalScenes,
};
