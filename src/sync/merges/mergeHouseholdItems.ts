import type { MergeChanges } from '@/sync/mergeChanges';

interface HouseholdItem {
  id: number;
  updatedAt?: string | null;
  addedAt?: string | null;
  expiryDate?: string | null;
}

type Load = () => Promise<HouseholdItem[] | null>;
// biome-ignore lint/suspicious/noExplicitAny: fridge and cabinet have items of their own.
type Save = (items: any[]) => unknown;

export const mergeFridgeItems = (storage: { loadFridgeItems: Load; saveFridgeItems: Save }): MergeChanges =>
  mergeItems(storage.loadFridgeItems, storage.saveFridgeItems, ({ expiryDate, ...item }) =>
    expiryDate === null ? item : { ...item, expiryDate },
  );

/** The service tells neither the owner nor the consumption of a pulled item. */
export const mergeCabinetItems = (storage: { loadItems: Load; saveItems: Save }): MergeChanges =>
  mergeItems(storage.loadItems, storage.saveItems, (item) => ({ ...item, userId: '', consumption: null }));

function mergeItems(load: Load, save: Save, take: (item: HouseholdItem) => HouseholdItem): MergeChanges {
  return async (updated: HouseholdItem[], deletedIds: (number | string)[]) => {
    const held = await load();
    if (!held && updated.length === 0 && deletedIds.length === 0) return;
    const items = new Map([...(held ?? []), ...updated.map(take)].map((item) => [item.id, item]));
    for (const id of deletedIds) items.delete(Number(id));
    await save([...items.values()].sort((a, b) => changedAt(b) - changedAt(a)));
  };
}

const changedAt = ({ updatedAt, addedAt }: HouseholdItem) => Date.parse(updatedAt || addedAt || '') || 0;
