/**
 * Puts one key-value interface over a synchronous backend and adds change listeners to it, and
 * separately wraps synchronous string records in a promise-based interface. A write through the
 * first wrapper reaches the backend before the listeners of that key run, so a listener that reads
 * the key back meets the new state. The listeners belong to one wrapper: two wrappers over the
 * same backend don't hear each other's writes.
 */
type Value = string | number | boolean;

export interface KeyValueStore {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: Value): void;
  delete(key: string): void;
  contains(key: string): boolean;
  getAllKeys(): string[];
  /** Calls the listener after each change of that key, also one made here; returns the function that ends it. */
  onChange(key: string, listener: () => void): () => void;
}

export interface AsyncStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  multiSet(entries: readonly (readonly [key: string, value: string])[]): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<string[]>;
  multiRemove(keys: readonly string[]): Promise<void>;
}

interface Backend {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: Value): void;
  remove(key: string): void;
  contains(key: string): boolean;
  getAllKeys(): string[];
}

export function keyValueStoreOver(backend: Backend): KeyValueStore {
  const listeners = new Map<string, Set<() => void>>();
  const notify = (key: string) => {
    // Loops over a copy, so listeners may subscribe or unsubscribe while they are called; one
    // removed midway still gets this call. A listener that throws keeps the later ones from being
    // called.
    for (const listener of [...(listeners.get(key) ?? [])]) listener();
  };
  return {
    getString: (key) => backend.getString(key),
    getNumber: (key) => backend.getNumber(key),
    getBoolean: (key) => backend.getBoolean(key),
    set(key, value) {
      backend.set(key, value);
      // Runs on every write, even when the value is the same as before.
      notify(key);
    },
    delete(key) {
      backend.remove(key);
      notify(key);
    },
    contains: (key) => backend.contains(key),
    getAllKeys: () => backend.getAllKeys(),
    onChange(key, listener) {
      const ofKey = listeners.get(key) ?? new Set();
      // The set stays in the map even when it becomes empty, because the returned functions hold
      // on to this very set. A listener added twice for one key is held once, so the first
      // function to end it ends both.
      listeners.set(key, ofKey.add(listener));
      return () => {
        ofKey.delete(listener);
      };
    },
  };
}

interface SyncRecords {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
  keys(): string[];
}

/**
 * The async arrows turn an exception from the records into a rejected promise, though the work
 * itself is done at once, during the call.
 */
export function asyncStore(records: SyncRecords): AsyncStore {
  return {
    getItem: async (key) => records.get(key),
    setItem: async (key, value) => records.set(key, value),
    multiSet: async (entries) => {
      // Entries are written one by one with no rollback: if the second of three throws, the first
      // stays written and the third is never tried.
      for (const [key, value] of entries) records.set(key, value);
    },
    removeItem: async (key) => records.remove(key),
    getAllKeys: async () => records.keys(),
    multiRemove: async (keys) => {
      for (const key of keys) records.remove(key);
    },
  };
}
