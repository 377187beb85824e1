import type { CabinetCategoryInput, CabinetItem, CabinetItemInput } from '@/domain/household/cabinetItem';
import { NotReadyError } from '@/sync/networkErrors';
import type { WriteHandler } from '@/sync/writeHandlers';

/** `tempId` is the negative id under which the device shows a new record. */
interface CategoryCreation {
  input: CabinetCategoryInput;
  tempId: number;
}

interface CategoryUpdate {
  categoryId: number;
  input: CabinetCategoryInput;
}

interface ItemCreation {
  opId: string;
  input: CabinetItemInput;
  tempId: number;
  optimisticItem: CabinetItem;
}

interface ItemUpdate {
  opId: string;
  itemId: number;
  input: CabinetItemInput;
  /** Null for an item that the device did not hold. */
  optimisticItem: CabinetItem | null;
}

/** None of them is built yet: what is queued waits. */
export const cabinetCategoryCreateWrite: WriteHandler<CategoryCreation> = { send: wait };

export const cabinetCategoryUpdateWrite: WriteHandler<CategoryUpdate> = { send: wait };

export const cabinetCategoryDeleteWrite: WriteHandler<{ categoryId: number }> = { send: wait };

export const cabinetItemCreateWrite: WriteHandler<ItemCreation> = { send: wait };

export const cabinetItemUpdateWrite: WriteHandler<ItemUpdate> = { send: wait };

export const cabinetItemDeleteWrite: WriteHandler<{ opId: string; itemId: number }> = { send: wait };

async function wait() {
  throw new NotReadyError('Changes of the cabinet are not sent yet');
}
