import { joinedPatch } from '@/domain/goals/page';
import { usePageConflicts } from '@/store/goals/pageConflicts';
import { keepMine, pages, savePageEdit } from '@/sync/goals/pages';
import { requestQueue } from '@/sync/requestQueue';

// The pages on a device of the chaos test, as their screens call them.

export * from '../app';
export { keepMine, savePageEdit };

export const shown = () => pages.useStore.getState().records;
export const conflicts = () => usePageConflicts.getState().patches;
export const queue = () => requestQueue.getSnapshot();

/** All points that were written on the page here and that the service has not taken, or has refused. */
export const unsaved = (pageId: number): string[] => {
  const waiting = queue().flatMap(({ type, payload }) =>
    type === 'page_update' && payload.pageId === pageId ? payload.patch : [],
  );
  const { tasks = [] } = joinedPatch([conflicts()[pageId] ?? {}, ...(waiting as object[])]);
  return tasks.map(({ id }) => id);
};

export const pull = (): Promise<unknown> => pages.load().catch(() => undefined);
export const openPage = (id: number): Promise<unknown> => pages.loadOne(id).catch(() => undefined);
export const refresh = { open: pull, done: pull, templates: pull, steps: pull };
