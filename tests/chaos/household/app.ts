import { isNamed } from '@/domain/records/recordWrites';
import { cabinetCategories, cabinetItems, loadCabinet } from '@/sync/household/cabinet';
import { requestQueue } from '@/sync/requestQueue';
import { syncIncremental } from '@/sync/syncEngine';

// The cabinet on a device of the chaos test, as its screens call it.

export * from '../app';
export { cabinetCategories, cabinetItems };

export const items = () => cabinetItems.useStore.getState().records;
export const categories = () => cabinetCategories.useStore.getState().records;
export const queue = () => requestQueue.getSnapshot();

/** What the category of an item is called here; null without one. */
export const drawerOf = (categoryId: number | null): string | null =>
  categories().find((category) => categoryId !== null && isNamed(categoryId, category))?.name ?? null;

export const pull = () => syncIncremental(['cabinet'], undefined, { hasNews: true });
const load = (): Promise<unknown> => loadCabinet().catch(() => undefined);
export const refresh = { open: load, done: load, templates: load, steps: load };
