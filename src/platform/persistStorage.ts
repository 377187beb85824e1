import type { PersistStorage, StorageValue } from 'zustand/middleware';
import { isAppActive, onAppStateChange } from './appState';
import { clock } from './clock';
import { appStorage, readRecordNow } from './storage';

const WRITE_EVERY_MS = 1000;
/** The first change after a pause is written soon, but never before the screen has answered it. */
const WRITE_SOON_MS = 100;

/** What stores have changed and not written yet: the newest value of each, as it stands in memory. */
const waiting = new Map<string, StorageValue<unknown>>();
let lastFlushAt = 0;
let timer: ReturnType<typeof clock.setTimeout> | null = null;
let lastWrite: Promise<void> = Promise.resolve();
/** Those of all stores, where reading takes a moment. */
let reads: Promise<unknown> | null = null;
const onFlush: ((written: Promise<void>) => void)[] = [];

/**
 * The backend of every persisted store. A change costs nothing but a note of the new state; it is turned
 * into text and written at most once a second, and at once when the app goes to the background.
 */
export const persistStorage: PersistStorage<unknown> = {
  getItem: (name) => {
    const held = waiting.get(name);
    if (held) return held;
    if (readRecordNow) return parse(readRecordNow(name));
    const read = appStorage.getItem(name).then(parse, () => null);
    reads = Promise.all([reads, read]);
    return read;
  },
  setItem: (name, value) => {
    waiting.set(name, value);
    const nextAt = lastFlushAt + WRITE_EVERY_MS - clock.now();
    timer ??= clock.setTimeout(
      // What can't be written stays noted, and goes along with the next change.
      () => void flushPersisted().catch(() => undefined),
      Math.min(Math.max(nextAt, WRITE_SOON_MS), WRITE_EVERY_MS),
    );
  },
  removeItem: (name) => {
    waiting.delete(name);
    return writeAfter(() => appStorage.removeItem(name));
  },
};

/** The same backend, typed for one store. */
export function persistStorageOf<T>(): PersistStorage<T> {
  return persistStorage as PersistStorage<T>;
}

/**
 * Waits for the stores that still read their records, which undoes what was changed meanwhile; false when there were
 * none.
 */
export async function whenAllReadBack(): Promise<boolean> {
  const awaited = reads;
  if (!awaited) return false;
  await awaited;
  await new Promise<void>((resolve) => clock.setTimeout(resolve, 0));
  if (reads === awaited) reads = null;
  return true;
}

/** Writes what waits; resolves once it is stored. */
export function flushPersisted(): Promise<void> {
  clock.clearTimeout(timer);
  timer = null;
  lastFlushAt = clock.now();
  const values = [...waiting];
  const written = writeAfter(async () => {
    await appStorage.multiSet(values.map(([name, value]) => [name, JSON.stringify(value)]));
    for (const [name, value] of values) if (waiting.get(name) === value) waiting.delete(name);
  });
  for (const tell of onFlush.splice(0)) tell(written);
  return written;
}

/** Resolves once everything changed so far is stored, without hurrying it. */
export function whenPersisted(): Promise<void> {
  return timer === null ? lastWrite : new Promise((resolve) => onFlush.push(resolve));
}

function writeAfter(write: () => Promise<void>): Promise<void> {
  lastWrite = lastWrite.then(write, write);
  return lastWrite;
}

/** A damaged record counts as none: the store then starts with its defaults. */
function parse(text: string | null): StorageValue<unknown> | null {
  if (!text) return null;
  try {
    const value: unknown = JSON.parse(text);
    return value && typeof value === 'object' && 'state' in value ? (value as StorageValue<unknown>) : null;
  } catch {
    return null;
  }
}

onAppStateChange(() => {
  if (!isAppActive() && waiting.size > 0) flushPersisted().catch(() => undefined);
});
