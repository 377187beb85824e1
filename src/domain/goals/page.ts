import type { SimpleRecord } from '@/domain/records/recordWrites';
import { clock } from '@/platform/clock';
import { randomBase36 } from '@/platform/randomId';

/** The longest text that the service takes. */
export const PAGE_LENGTH = 50_000;

type PageStatus = 'DRAFT' | 'ACTIVE' | 'COMPLETED' | 'ARCHIVED';

/** A text that the assistant and the user keep together. */
export interface Page extends SimpleRecord {
  title: string;
  /** Markdown. */
  content: string;
  /** NOTE, IDEA, PLAN or PROJECT_DOC. */
  purpose: string;
  status: PageStatus;
  /** How far it is and its next review are followed and shown. */
  tracked: boolean;
  progress: { completed: number; total: number };
  nextReviewAt: string | null;
  /** Grows with every change. A change names the one that it was based on. */
  version: number;
  /** Since this version nobody but this device has changed it, as far as the device knows. */
  ownSince?: number | undefined;
  updatedAt: string;
  /** Only the answer for a single page brings them. */
  tasks?: PageItem[];
  /** The version that they belong to, where the device has heard of a newer one. */
  tasksVersion?: number;
}

/** A thing to do on a page. */
export interface PageItem {
  id: string;
  title: string;
  isDone: boolean;
}

/** What was changed on a page; what it leaves out stays. */
export interface PagePatch {
  title?: string;
  content?: string;
  status?: PageStatus;
  tracked?: boolean;
  /** Of an item that the page lacks, a new one is made. */
  tasks?: ItemPatch[];
}

type ItemPatch = Pick<PageItem, 'id'> & Partial<PageItem> & { isRemoved?: true };

/** The same on the device and on the service, also when it is done twice. */
export function patchedPage<P extends Pick<Page, 'tasks' | 'progress'>>(
  page: P,
  { tasks, ...fields }: PagePatch,
): P {
  if (!tasks || !page.tasks) return { ...page, ...fields };
  const items = new Map(page.tasks.map((item) => [item.id, item]));
  for (const { isRemoved, ...change } of tasks) {
    if (isRemoved) items.delete(change.id);
    else items.set(change.id, { title: '', isDone: false, ...items.get(change.id), ...change });
  }
  const all = [...items.values()].filter(({ title }) => title !== '');
  const completed = all.filter(({ isDone }) => isDone).length;
  return { ...page, ...fields, tasks: all, progress: { completed, total: all.length } };
}

/** Several changes of one page as one, the later over the earlier. */
export function joinedPatch(patches: readonly PagePatch[]): PagePatch {
  const items = new Map<string, ItemPatch>();
  for (const change of patches.flatMap(({ tasks = [] }) => tasks)) {
    items.set(change.id, { ...items.get(change.id), ...change });
  }
  return { ...Object.assign({}, ...patches), ...(items.size > 0 && { tasks: [...items.values()] }) };
}

/** Whether the page counts towards how many somebody may have. */
export const countsForLimit = ({ status, purpose }: Pick<Page, 'status' | 'purpose'>): boolean =>
  status !== 'ARCHIVED' && purpose !== 'PROJECT_DOC';

export const newItemId = (): string => `i${clock.now().toString(36)}${randomBase36(5)}`;
