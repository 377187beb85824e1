import { z } from 'zod';
import type { Comment } from '../../src/domain/tasks/comment';
import { LONGEST_DESCRIPTION, LONGEST_TITLE } from '../../src/domain/tasks/textLengths';
import { clock } from '../../src/platform/clock';
import type { Area } from '../core/area';
import { endpoint, gone } from '../core/endpoint';
import { recordId } from '../core/input';
import { habitStore } from './habits/habitStore';

interface StoredComment extends Pick<Comment, 'id' | 'subject' | 'content'> {
  taskId: number | null;
  taskTitle: string | null;
  habitId: number | null;
  /** JSON. */
  habit: string | null;
  createdAt: number;
}

/** Notes that people write when they have finished something. */
export const comments: Area = {
  name: 'comments',
  migrations: [
    `CREATE TABLE comments (
      id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      task_id INTEGER REFERENCES tasks(id) ON DELETE SET NULL,
      subject TEXT NOT NULL, content TEXT NOT NULL, created_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX comments_of_user ON comments (user_id);
    CREATE INDEX comments_of_task ON comments (task_id)`,
    `ALTER TABLE comments ADD COLUMN habit_id INTEGER REFERENCES habits(id) ON DELETE SET NULL;
    CREATE INDEX comments_of_habit ON comments (habit_id)`,
  ],
  endpoints({ db }) {
    const find = db.prepare<[object], StoredComment>(`
      SELECT comments.id, subject, content, task_id AS taskId, tasks.title AS taskTitle, habit_id AS habitId,
        json_object('id', habits.id, 'title', habits.title, 'icon', icon, 'color', color) AS habit,
        comments.created_at AS createdAt
      FROM comments LEFT JOIN tasks ON tasks.id = task_id LEFT JOIN habits ON habits.id = habit_id
      WHERE comments.user_id = @userId AND (@taskId IS NULL OR task_id = @taskId)
        AND (@habitId IS NULL OR habit_id = @habitId)
      ORDER BY comments.id DESC LIMIT @limit`);
    const findTask = db.prepare('SELECT 1 FROM tasks WHERE user_id = ? AND id = ?');
    const add = db.prepare(`
      INSERT INTO comments (user_id, task_id, habit_id, subject, content, created_at) VALUES (?, ?, ?, ?, ?, ?)`);
    const habits = habitStore(db);

    function check(userId: string, { taskId, habitId }: { taskId?: number | null; habitId?: number | null }) {
      if (taskId != null && !findTask.get(userId, taskId)) throw gone();
      if (habitId != null && !habits.find(userId, habitId)) throw gone();
    }

    return [
      endpoint({
        method: 'GET',
        path: '/api/comments',
        query: z.object({
          taskId: recordId.optional(),
          habitId: recordId.optional(),
          limit: z.coerce.number().int().min(1).max(500).default(200),
        }),
        handle({ user, query }) {
          check(user.id, query);
          const { taskId = null, habitId = null, limit } = query;
          return find.all({ userId: user.id, taskId, habitId, limit }).map(toComment);
        },
      }),
      endpoint({
        method: 'POST',
        path: '/api/comments',
        body: z.object({
          taskId: z.number().nullish(),
          habitId: z.number().nullish(),
          subject: z.string().transform((title) => title.slice(0, LONGEST_TITLE)),
          content: z.string().trim().min(1).max(LONGEST_DESCRIPTION),
        }),
        handle({ user, body }) {
          check(user.id, body);
          const { taskId = null, habitId, subject, content } = body;
          const habit = habitId ? habits.find(user.id, habitId) : null;
          add.run(user.id, taskId, habit?.id ?? null, subject, content, clock.now());
          return find.all({ userId: user.id, taskId: null, habitId: null, limit: 1 }).map(toComment)[0];
        },
      }),
    ];
  },
  scenes: {
    everyday(user, { db }) {
      const add = db.prepare(`
        INSERT INTO comments (user_id, task_id, subject, content, created_at)
        SELECT user_id, id, title, ?, completed_at FROM tasks
        WHERE user_id = ? AND status = 'COMPLETED' AND parent_id IS NULL AND master_id IS NULL AND NOT is_template
        ORDER BY completed_at DESC LIMIT 1 OFFSET ?`);
      for (const [place, content] of NOTES.entries()) add.run(content, user.id, place * 2);
    },
  },
};

const NOTES = [
  'Took ten minutes. I had put it off for a week.',
  'Easier with music on.',
  'Next time begin with the boring part, the rest went by itself.',
];

function toComment({ taskId, taskTitle, habitId, habit, createdAt, ...comment }: StoredComment): Comment {
  const time = new Date(createdAt).toISOString();
  return {
    ...comment,
    taskId,
    habitId,
    createdAt: time,
    updatedAt: time,
    task: taskId !== null && taskTitle !== null ? { id: taskId, title: taskTitle } : null,
    habit: habitId === null ? null : JSON.parse(habit ?? 'null'),
  };
}
