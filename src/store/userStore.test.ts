/*
 * Tests `userStore` against a pretend disk whose delays and failures each test sets. `startApp`
 * loads the modules afresh, so a second call acts as a restart: only `mockDisk` is carried over.
 * All waiting runs on fake timers, so nothing is read or written until `pass` moves the time on.
 */
import { AppState } from 'react-native';
import type { clearKeptRecords, wipeLocalData } from '@/services/auth/wipeLocalData';
import type { userStore } from './userStore';

/** What the device keeps, and how its disk behaves just now. */
const mockDisk = { records: new Map<string, string>(), readMs: 0, writeMs: 0, isFull: false };

// The factory runs only when the module is first required, which happens in `startApp`, after
// `mockDisk` has its value. Importing `userStore` as a value above would run it too early.
jest.mock('@/platform/storage', () => {
  // The map is taken once, so tests must clear it and not put another in its place.
  const { records } = mockDisk;
  const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
  return {
    readRecordNow: () => undefined,
    keyValueStore: { getAllKeys: () => [], getString: () => undefined },
    appStorage: {
      async getItem(key: string) {
        // Even 0 ms needs a timer to run, so a store is never filled right after its start.
        await pause(mockDisk.readMs);
        return records.get(key) ?? null;
      },
      async multiSet(entries: [string, string][]) {
        await pause(mockDisk.writeMs);
        // Checked after the wait, so what counts is whether the disk is full when the write ends.
        // Nothing of a failed write is kept.
        if (mockDisk.isFull) throw new Error('The disk is full');
        for (const [key, value] of entries) records.set(key, value);
      },
      async multiRemove(keys: string[]) {
        for (const key of keys) records.delete(key);
      },
      getAllKeys: async () => [...records.keys()],
    },
  };
});

interface Notes {
  notes: { text: string }[];
  /**
   * Stored like `notes`, while `isOpen` and `hasHydrated` exist in memory only.
   */
  title: string;
  isOpen: boolean;
  hasHydrated: boolean;
}

interface Run {
  userStore: typeof userStore;
  wipeLocalData: typeof wipeLocalData;
  clearKeptRecords: typeof clearKeptRecords;
}

/** Starts the app: what an earlier run has in memory is no part of it. */
function startApp(name = 'notes') {
  let run = {} as Run;
  // The callback runs at once, so `run` is filled before it is used below.
  jest.isolateModules(() => {
    run = { ...require('./userStore'), ...require('@/services/auth/wipeLocalData') };
  });
  const store = run.userStore<Notes>(() => ({ notes: [], title: '', isOpen: false, hasHydrated: false }), {
    name,
    fields: ['notes', 'title'],
  });
  return { ...run, store };
}

/**
 * The async form also lets promises settle between timers, which the chained reads and writes
 * need.
 */
const pass = (ms = 5000) => jest.advanceTimersByTimeAsync(ms);
/**
 * Gives undefined when there is no record.
 */
const stored = (name = 'notes') => JSON.parse(mockDisk.records.get(name) ?? 'null')?.state;
const note = (text: string) => ({ text });

beforeEach(() => {
  jest.useFakeTimers();
  mockDisk.records.clear();
  Object.assign(mockDisk, { readMs: 0, writeMs: 0, isFull: false });
});

test('a change while the disk is slow or full is there at the next start', async () => {
  const { store } = startApp();
  await pass();
  mockDisk.writeMs = 400;
  store.setState({ title: 'first' });
  // A write takes 400 ms, so after 300 the first cannot be done when the second change comes.
  await pass(300);
  store.setState({ title: 'while the first is written' });
  await pass();
  expect(stored().title).toBe('while the first is written');

  mockDisk.isFull = true;
  store.setState({ title: 'newest' });
  await pass();
  mockDisk.isFull = false;
  // No further change is made, so the newest title gets to the disk only if the failed write is
  // tried again.
  await pass(20_000);
  const next = startApp().store;
  expect(next.getState()).toMatchObject({ title: '', hasHydrated: false });
  await pass();
  expect(next.getState()).toMatchObject({ title: 'newest', hasHydrated: true });
});

test('a change before the record was read neither replaces the rest of it nor gives way to it', async () => {
  mockDisk.records.set(
    'notes',
    JSON.stringify({ state: { notes: [note('old')], title: 'old' }, version: 0 }),
  );
  mockDisk.readMs = 3000;
  const { store } = startApp();
  store.setState({ title: 'new' });
  // The read takes 3000 ms, so at 2900 the record must still hold its old notes.
  await pass(2900);
  expect(stored().notes).toEqual([note('old')]);
  await pass(10_000);
  // `title` differs from its first value and is kept; `notes` was untouched and comes from the
  // record.
  expect(store.getState()).toMatchObject({ notes: [note('old')], title: 'new' });
  expect(stored()).toEqual({ notes: [note('old')], title: 'new' });
});

test('a change is stored at once when the app leaves the foreground', async () => {
  const appState = AppState as { currentState: string };
  // Must be in place before the start, to catch the listeners that are added then.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { store } = startApp();
  await pass();
  store.setState({ title: 'written on the way out' });
  appState.currentState = 'background';
  for (const [, tell] of listen.mock.calls) tell('background');
  // No time passes, so a write that waits for a delay would be missed.
  await pass(0);
  // Put back before the check, so that a failure here does not leave later tests in the
  // background.
  appState.currentState = 'active';
  expect(stored()?.title).toBe('written on the way out');
});

test('the stored text is that of the whole state, however little of it has changed', async () => {
  const { store } = startApp();
  // Values that JSON treats specially: undefined becomes null in a list and vanishes as a
  // property, and a date becomes text.
  const odd = [
    undefined,
    null,
    1,
    'a"b',
    { gone: undefined, at: new Date(0), list: [[]] },
  ] as unknown as Notes['notes'];
  const many = Array.from({ length: 500 }, (_, index) => note(`${index}`));
  store.setState({ notes: [...odd, ...many] });
  await pass();
  // Five odd entries come first, so place 7 holds the note "2". The others stay the same objects,
  // and the text must still match a full `JSON.stringify`.
  store.setState(({ notes }) => ({
    notes: notes.map((old, place) => (place === 7 ? note('changed') : old)),
  }));
  await pass();
  const { notes, title } = store.getState();
  expect(mockDisk.records.get('notes')).toBe(JSON.stringify({ state: { notes, title }, version: 0 }));
});

// With 0 ms the sign-out comes while the record is still being read, which takes 200 ms; what that
// read brings must not fill a cleared store.
test.each([
  ['notes', 'has just started', 0],
  ['notes', 'has run for a while', 5000],
  ['quick-task-draft', 'has just started', 0],
  ['quick-task-draft', 'has run for a while', 5000],
])('a sign-out clears the store "%s" of an app that %s, or keeps it for its user', async (name, _, ranMs) => {
  const isKept = name !== 'notes';
  const record = JSON.stringify({ state: { notes: [], title: 'secret' }, version: 0 });
  mockDisk.records.set(name, record);
  // No store is made for this record, yet the sign-out must remove it too.
  mockDisk.records.set('of a store that nothing has used yet', record);
  Object.assign(mockDisk, { readMs: 200, writeMs: 200 });
  const { store, wipeLocalData, clearKeptRecords } = startApp(name);
  await pass(ranMs);
  // Not awaited, because it can finish only once `pass` moves the fake time on.
  void wipeLocalData();
  await pass();
  expect(store.getState()).toMatchObject({ title: isKept ? 'secret' : '', hasHydrated: true });
  expect([...mockDisk.records.values()].filter((text) => text.includes('secret'))).toHaveLength(
    isKept ? 1 : 0,
  );

  // Now the kept record goes as well, and its store returns to its first state.
  void clearKeptRecords();
  await pass();
  expect(store.getState()).toMatchObject({ title: '', hasHydrated: true });
  expect([...mockDisk.records.values()].join()).not.toContain('secret');
});
