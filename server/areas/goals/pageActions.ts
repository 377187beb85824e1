import {
  countsForLimit,
  type Page,
  type PageItem,
  type PagePatch,
  patchedPage,
} from '../../../src/domain/goals/page';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';

/** A row of the table `pages`; times are milliseconds. */
interface StoredPage extends Omit<Page, 'tracked' | 'progress' | 'nextReviewAt' | 'updatedAt' | 'tasks'> {
  userId: string;
  tracked: number;
  /** JSON. */
  items: string;
  nextReviewAt: number | null;
  updatedAt: number;
}

export type NewPage = Pick<Page, 'title' | 'content' | 'purpose'> &
  Partial<Pick<Page, 'status' | 'tracked' | 'nextReviewAt'>> & { tasks?: PageItem[] };

export type PageActions = ReturnType<typeof pageActions>;

/** The pages, for the endpoints and for the assistant: whoever writes makes a new version. */
export function pageActions({ db }: Pick<Service, 'db'>) {
  const select = `SELECT id, user_id AS userId, title, content, purpose, status, tracked, items,
    next_review_at AS nextReviewAt, version, updated_at AS updatedAt FROM pages WHERE user_id = ?`;
  const findAll = db.prepare<[string], StoredPage>(`${select} ORDER BY updated_at DESC, id DESC`);
  const findOne = db.prepare<[string, number], StoredPage>(`${select} AND id = ?`);
  const insert = db
    .prepare<[object], number>(`
      INSERT INTO pages (user_id, title, content, purpose, status, tracked, items, next_review_at, version, updated_at)
      VALUES (@userId, @title, @content, @purpose, @status, @tracked, @items, @nextReviewAt, 1, @updatedAt)
      RETURNING id`)
    .pluck();
  const update = db.prepare(`
    UPDATE pages SET title = @title, content = @content, status = @status, tracked = @tracked, items = @items,
      version = version + 1, updated_at = @updatedAt WHERE id = @id`);
  const remove = db.prepare('DELETE FROM pages WHERE user_id = ? AND id = ?');

  const find = (userId: string, id: number): Page | null => {
    const row = findOne.get(userId, id);
    return row ? told(row) : null;
  };

  return {
    find,
    list(userId: string, includeArchived = true) {
      const pages = findAll.all(userId).map(told);
      return {
        pages: pages
          .filter(({ status }) => includeArchived || status !== 'ARCHIVED')
          .map(({ tasks: _, ...page }) => page),
        limit: { used: pages.filter(countsForLimit).length, limit: null },
      };
    },
    create(userId: string, page: NewPage, updatedAt = clock.now()): Page {
      const { tasks = [], status = 'ACTIVE', tracked = false, nextReviewAt = null, ...texts } = page;
      const id = insert.get({
        ...texts,
        userId,
        status,
        tracked: Number(tracked),
        items: JSON.stringify(tasks),
        nextReviewAt: nextReviewAt && Date.parse(nextReviewAt),
        updatedAt,
      });
      return find(userId, id as number) as Page;
    },
    change(userId: string, page: Page, patch: PagePatch): Page {
      const { id, title, content, status, tracked, tasks } = patchedPage(page, patch);
      const items = JSON.stringify(tasks);
      update.run({ id, title, content, status, tracked: Number(tracked), items, updatedAt: clock.now() });
      return find(userId, id) as Page;
    },
    remove: (userId: string, id: number) => remove.run(userId, id),
  };
}

function told({ userId: _, items, tracked, nextReviewAt, updatedAt, ...page }: StoredPage): Page {
  const tasks: PageItem[] = JSON.parse(items);
  const completed = tasks.filter(({ isDone }) => isDone).length;
  return {
    ...page,
    tracked: tracked === 1,
    progress: { completed, total: tasks.length },
    nextReviewAt: nextReviewAt === null ? null : new Date(nextReviewAt).toISOString(),
    updatedAt: new Date(updatedAt).toISOString(),
    tasks,
  };
}
