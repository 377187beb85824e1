import { eachSecond } from './eachSecond';
import { type AsyncStore, type KeyValueStore, keyValueStoreOver } from './storageTypes';

const PREFIX = 'corvanta:';

function read(key: string): string | undefined {
  try {
    return window.localStorage.getItem(PREFIX + key) ?? undefined;
  } catch {
    return undefined;
  }
}

/** Small records that are read in the middle of a render or a start. */
export const keyValueStore: KeyValueStore = keyValueStoreOver({
  getString: read,
  getNumber: (key) => {
    const text = read(key);
    return text === undefined ? undefined : Number(text);
  },
  getBoolean: (key) => {
    const text = read(key);
    return text === undefined ? undefined : text === 'true';
  },
  set: (key, value) => window.localStorage.setItem(PREFIX + key, String(value)),
  remove: (key) => window.localStorage.removeItem(PREFIX + key),
  contains: (key) => read(key) !== undefined,
  getAllKeys: () =>
    Object.keys(window.localStorage)
      .filter((key) => key.startsWith(PREFIX))
      .map((key) => key.slice(PREFIX.length)),
});

export const mmkv = keyValueStore;

let isClosed = false;

/** Keeps this page from writing any more, because the records belong to somebody else by now. */
export function closeStorage(): void {
  isClosed = true;
}

const TABLE = 'records';
/** Some browsers never answer. They are counted one by one, so that a page that stood still didn't wait. */
const MOST_SECONDS = 6;
let database: Promise<IDBDatabase> | null = null;

function openDatabase(): Promise<IDBDatabase> {
  database ??= new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('corvanta', 1);
    let seconds = 0;
    const stopWaiting = eachSecond(() => {
      if (++seconds < MOST_SECONDS) return;
      stopWaiting();
      // It may only be slow. As the app goes on without its records, it must not write over them until the next start.
      request.onsuccess = request.onerror = null;
      reject(new Error('The browser doesn’t open its records'));
    });
    request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
    request.onsuccess = () => {
      stopWaiting();
      // Browsers end connections by themselves, such as when the user clears the site's data under an open page.
      request.result.onclose = () => {
        database = null;
      };
      resolve(request.result);
    };
    request.onerror = () => {
      stopWaiting();
      database = null;
      reject(request.error);
    };
  });
  return database;
}

async function inTable<T>(mode: IDBTransactionMode, work: (table: IDBObjectStore) => IDBRequest<T> | null) {
  if (isClosed && mode === 'readwrite') return undefined;
  const transaction = (await openDatabase()).transaction(TABLE, mode);
  const request = work(transaction.objectStore(TABLE));
  // A page that is left drops what it has not committed by then.
  if (mode === 'readwrite') transaction.commit();
  return new Promise<T | undefined>((resolve, reject) => {
    transaction.oncomplete = () => resolve(request?.result);
    transaction.onerror = () => reject(transaction.error);
    transaction.onabort = () => reject(transaction.error);
  });
}

/** Records of any size; the promises resolve once the value is written. */
export const appStorage: AsyncStore = {
  getItem: async (key) =>
    ((await inTable('readonly', (table) => table.get(key))) as string | undefined) ?? null,
  setItem: (key, value) => appStorage.multiSet([[key, value]]),
  multiSet: async (entries) => {
    await inTable('readwrite', (table) => {
      for (const [key, value] of entries) table.put(value, key);
      return null;
    });
  },
  removeItem: async (key) => {
    await inTable('readwrite', (table) => table.delete(key));
  },
  getAllKeys: async () => ((await inTable('readonly', (table) => table.getAllKeys())) ?? []).map(String),
  multiRemove: async (keys) => {
    await inTable('readwrite', (table) => {
      for (const key of keys) table.delete(key);
      return null;
    });
  },
};

/** The same records without waiting, where the phone can do that; null in a browser. */
export const readRecordNow: ((key: string) => string | null) | null = null;
