import { create, type Mutate, type StateCreator, type StoreApi, type UseBoundStore } from 'zustand';
import { type PersistStorage, persist } from 'zustand/middleware';
import { persistStorage, writeAs } from '@/platform/persistStorage';
import { noteOwner } from '@/services/auth/knownOwner';
import { isKeptForReturn, unsentPartOf } from '@/services/auth/lastingRecords';
import { onOtherUser, onSignOutWipe, onUnsentBack } from '@/services/auth/signOutWipe';

interface StoredAs<T> {
  /** The name of the store's record on the device. */
  name: string;
  /** What is stored of the state. */
  fields: readonly (keyof T)[];
  /** What is written of them, when that is less than the app holds. */
  written?(state: Partial<T>): Partial<T>;
  /** The version of the record's form, when that has changed since the first. */
  version?: number;
  migrate?(stored: unknown, version: number): Partial<T>;
  /** What the record adds to the state; left out, the fields that were not changed before it was read. */
  merge?(stored: Partial<T>, state: T): Partial<T>;
}

type UserStore<T> = UseBoundStore<StoreApi<T>>;
type PersistedUserStore<T> = UseBoundStore<Mutate<StoreApi<T>, [['zustand/persist', Partial<T>]]>>;

/**
 * Makes a store that holds data of the signed-in user, in memory or also as a record on the device. It goes back to its
 * first state when they sign out or, with a record that `lastingRecords` keeps for their return, when somebody else
 * signs in. A field `hasHydrated` turns true once the record has been read.
 */
export function userStore<T extends object>(state: StateCreator<T>): UserStore<T>;
export function userStore<T extends object>(
  state: StateCreator<T>,
  stored: StoredAs<T>,
): PersistedUserStore<T>;
export function userStore<T extends object>(state: StateCreator<T>, stored?: StoredAs<T>): UserStore<T> {
  if (stored) return persistedStore(state, stored);
  const store = create<T>()(state);
  onSignOutWipe(() => store.setState(store.getInitialState(), true));
  return store;
}

function persistedStore<T extends object>(
  state: StateCreator<T>,
  { fields, merge, written, ...record }: StoredAs<T>,
): PersistedUserStore<T> {
  /** The record that is being read belongs to a user who has left meanwhile. */
  let isForeign = false;
  if (written) writeAs(record.name, written);
  const store: PersistedUserStore<T> = create<T>()(
    persist(state, {
      ...record,
      storage: persistStorage as PersistStorage<Partial<T>>,
      partialize: (current) => pick(current, fields),
      merge(value, current) {
        if (!value || isForeign) return current;
        const first = store.getInitialState();
        const stored = wholeFields(value, first);
        const unchanged = fields.filter((field) => field in stored && current[field] === first[field]);
        return { ...current, ...(merge ? merge(stored, current) : pick(stored, unchanged)) };
      },
      onRehydrateStorage: () => () => {
        isForeign = false;
        // Stores what came before the reading was done together with what was read.
        store.setState(readMark());
      },
      skipHydration: true,
    }),
  );
  const readMark = () => ('hasHydrated' in store.getState() ? { hasHydrated: true } : {}) as Partial<T>;
  const clear = () => {
    isForeign = !store.persist.hasHydrated();
    store.setState({ ...store.getInitialState(), ...(!isForeign && readMark()) }, true);
  };
  const readAgain = () => {
    isForeign = false;
    return store.persist.rehydrate();
  };
  if (isKeptForReturn(record.name)) onOtherUser(clear, readAgain);
  else onSignOutWipe(clear);
  if (record.name in unsentPartOf) onUnsentBack(readAgain);
  noteOwner();
  // Read back only now: on a phone that takes no time, and would end before the store is there.
  void store.persist.rehydrate();
  return store;
}

/** A damaged list or table would break its screens at every start: what can't be used of it counts as never stored. */
function wholeFields<T extends object>(stored: object, first: T): Partial<T> {
  const fields = Object.entries(stored).map(([field, value]) => {
    const empty: unknown = first[field as keyof T];
    const isDamaged = !!empty && typeof empty === 'object' && kindOf(value) !== kindOf(empty);
    if (isDamaged) return [field, empty];
    // What is whole stays the same object, which is not written again.
    const hasGaps = Array.isArray(value) && value.includes(null);
    return [field, hasGaps ? value.filter((item) => item !== null) : value];
  });
  return Object.fromEntries(fields);
}

const kindOf = (value: unknown) => Object.prototype.toString.call(value);

const pick = <T extends object>(state: Partial<T>, fields: readonly (keyof T)[]) =>
  Object.fromEntries(fields.map((field) => [field, state[field]])) as Partial<T>;
