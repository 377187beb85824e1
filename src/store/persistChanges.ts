import type { PersistStorage, StorageValue } from 'zustand/middleware';
import { shallow } from 'zustand/shallow';
import { persistStorageOf } from '@/platform/persistStorage';

/**
 * The backend for a store that keeps much beside its flags: what it has read or written already is not written
 * again when only a flag changes.
 */
export function persistChangesOf<T extends object>(): PersistStorage<T> {
  const storage = persistStorageOf<T>();
  let stored: T | null = null;
  const note = (value: StorageValue<T> | null) => {
    stored = value?.state ?? null;
    return value;
  };
  return {
    getItem(name) {
      const value = storage.getItem(name);
      return value && 'then' in value ? Promise.resolve(value).then(note) : note(value);
    },
    setItem(name, value) {
      if (stored && shallow(stored, value.state)) return;
      note(value);
      return storage.setItem(name, value);
    },
    removeItem(name) {
      stored = null;
      return storage.removeItem(name);
    },
  };
}
