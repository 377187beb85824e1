import type { PersistStorage, StorageValue } from 'zustand/middleware';
import { shallow } from 'zustand/shallow';
import { isAppActive, onAppStateChange } from './appState';
import { clock } from './clock';
import { prepareTexts, stateText } from './stateText';
import { appStorage, readRecordNow } from './storage';

const WRITE_EVERY_MS = 1000;
/** The first change after a pause is written soon, but never before the screen has answered it. */
const WRITE_SOON_MS = 100;
const RETRY_AFTER_MS = 10_000;
/** How many new records are turned into text at once: a frame has time for more. */
const RECORDS_AT_ONCE = 100;

type Value = StorageValue<unknown>;

/** The newest state of each store that was read or changed. */
const newest = new Map<string, Value>();
/** The stores of which that is not stored yet. */
const unwritten = new Set<string>();
/** Stores that are being read, where that takes a moment. */
const reads = new Map<string, Promise<Value | null>>();
let lastFlushAt = 0;
let timer: ReturnType<typeof clock.setTimeout> | null = null;
let lastWrite: Promise<void> = Promise.resolve();
/** What is written of a store that keeps less than it holds. */
const forms = new Map<string, (state: never) => unknown>();
const onFlush: ((written: Promise<void>) => void)[] = [];

/**
 * The backend of every persisted store. A change costs nothing but a note of the new state; it is turned into text and
 * written at most once a second, and at once when the app goes to the background.
 */
export const persistStorage: PersistStorage<unknown> = {
  getItem(name) {
    if (unwritten.has(name)) return newest.get(name) ?? null;
    const atHand = readRecordNow(name);
    if (atHand !== undefined) return noteRead(name, atHand);
    const read = appStorage
      .getItem(name)
      .then((text) => noteRead(name, text))
      .catch(() => null)
      .finally(() => reads.delete(name));
    reads.set(name, read);
    return read;
  },
  setItem(name, value) {
    const last = newest.get(name);
    const isKnown = last?.version === value.version && shallow(last?.state, value.state);
    if (isKnown && !unwritten.has(name)) return;
    newest.set(name, value);
    unwritten.add(name);
    const nextAt = lastFlushAt + WRITE_EVERY_MS - clock.now();
    timer ??= clock.setTimeout(writeInSteps, Math.min(Math.max(nextAt, WRITE_SOON_MS), WRITE_EVERY_MS));
  },
  removeItem: (name) => removeRecords((record) => record === name),
};

/** Names what is written of a store's state. It is asked at each write, so changes don't pay for it. */
export function writeAs<T>(name: string, form: (state: T) => T): void {
  forms.set(name, form);
}

/** Removes those records, also what stores have not written of them yet. */
export function removeRecords(goes: (name: string) => boolean): Promise<void> {
  for (const name of [...newest.keys()].filter(goes)) {
    newest.delete(name);
    unwritten.delete(name);
  }
  return writeAfter(async () => appStorage.multiRemove((await appStorage.getAllKeys()).filter(goes)));
}

/** Puts those records in the place of what stores have written or not written yet; they don't know of it. */
export function replaceRecords(records: Record<string, string>): Promise<void> {
  for (const name of Object.keys(records)) {
    newest.delete(name);
    unwritten.delete(name);
  }
  return writeAfter(() => appStorage.multiSet(Object.entries(records)));
}

/** What is stored of a store, or soon will be. Another tab of the browser may have written it since this one read it. */
export async function newestRecord(name: string): Promise<Value | null> {
  if (unwritten.has(name)) return writtenForm(name);
  try {
    return parse(await appStorage.getItem(name));
  } catch (error) {
    if (newest.has(name)) return writtenForm(name);
    throw error;
  }
}

/** Writes what waits; resolves once it is stored. */
export function flushPersisted(): Promise<void> {
  clock.clearTimeout(timer);
  timer = null;
  lastFlushAt = clock.now();
  const written = writeAfter(writeAll);
  written.catch(() => {
    timer ??= clock.setTimeout(writeInSteps, RETRY_AFTER_MS);
  });
  for (const tell of onFlush.splice(0)) tell(written);
  return written;
}

/** Resolves once everything changed so far is stored, without hurrying it. */
export function whenPersisted(): Promise<void> {
  return timer === null ? lastWrite : new Promise((resolve) => onFlush.push(resolve));
}

/** After a start or a large change much is new: it becomes text bit by bit, so that no frame is missed for it. */
function writeInSteps(): void {
  let left = RECORDS_AT_ONCE;
  for (const name of unwritten) left = prepareTexts(writtenForm(name).state, left);
  if (left === 0) timer = clock.setTimeout(writeInSteps, 0);
  else void flushPersisted().catch(() => undefined);
}

async function writeAll(): Promise<void> {
  // A store that is still being read knows only what has changed since: that alone must not take the record's place.
  while (reads.size > 0) {
    await Promise.all(reads.values());
    await new Promise<void>((resolve) => clock.setTimeout(resolve, 0));
  }
  const values = [...unwritten].map((name) => [name, newest.get(name) as Value] as const);
  if (values.length === 0) return;
  await appStorage.multiSet(values.map(([name]) => [name, stateText(writtenForm(name)) ?? '']));
  for (const [name, value] of values) if (newest.get(name) === value) unwritten.delete(name);
}

function writtenForm(name: string): Value {
  const value = newest.get(name) as Value;
  const form = forms.get(name);
  return form ? { ...value, state: form(value.state as never) } : value;
}

function writeAfter(write: () => Promise<void>): Promise<void> {
  lastWrite = lastWrite.then(write, write);
  return lastWrite;
}

function noteRead(name: string, text: string | null): Value | null {
  const value = parse(text);
  if (value && !unwritten.has(name)) newest.set(name, value);
  return value;
}

/** A damaged record counts as none: the store then starts with its defaults. */
function parse(text: string | null): Value | null {
  if (!text) return null;
  try {
    const value: unknown = JSON.parse(text);
    const { state } = Object(value) as Value;
    return state && typeof state === 'object' ? (value as Value) : null;
  } catch {
    return null;
  }
}

onAppStateChange(() => {
  if (!isAppActive() && unwritten.size > 0) flushPersisted().catch(() => undefined);
});
