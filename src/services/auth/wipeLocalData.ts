import { flushPersisted, removeRecords, replaceRecords } from '@/platform/persistStorage';
import { appStorage, keyValueStore } from '@/platform/storage';
import { isKeptForReturn, isOfDevice, UNSENT_PARTS, unsentPartOf } from './lastingRecords';
import {
  type Clear,
  clearsAtSignOut,
  clearsForOthers,
  readiesForOthers,
  readsAtReturn,
  readsOfUnsent,
} from './signOutWipe';

/** Clears the device of the user who leaves it, but for what waits for their return. Never rejects. */
export async function wipeLocalData(): Promise<void> {
  await attempt(keepUnsentParts);
  await runAll(clearsAtSignOut);
  await attempt(() => removeAllBut((record) => isOfDevice(record) || isKeptForReturn(record)));
}

/** For somebody else, and when the user has deleted their account and won't be back. */
export async function clearKeptRecords(): Promise<void> {
  await runAll(clearsForOthers);
  await removeAllBut(isOfDevice);
}

export const readyKeptRecords = () => runAll(readiesForOthers);

/** Has the running modules take in the records that came back with their user. */
export const readKeptRecords = () => runAll(readsAtReturn);

/** What was not sent outlasts the stores that hold it, also when the app ends in the midst of clearing them. */
async function keepUnsentParts(): Promise<void> {
  await attempt(flushPersisted);
  const parts: Record<string, string> = JSON.parse((await appStorage.getItem(UNSENT_PARTS)) ?? '{}');
  for (const [name, unsentOf] of Object.entries(unsentPartOf)) {
    const { state, ...record } = JSON.parse((await appStorage.getItem(name)) ?? '{}');
    const unsent = state && unsentOf(state as never);
    if (unsent) parts[name] = JSON.stringify({ ...record, state: unsent });
  }
  if (Object.keys(parts).length > 0) await appStorage.setItem(UNSENT_PARTS, JSON.stringify(parts));
}

/** Gives that back to its stores, whose user has returned. */
export async function bringUnsentPartsBack(): Promise<void> {
  const parts = await appStorage.getItem(UNSENT_PARTS).catch(() => null);
  if (!parts) return;
  await replaceRecords(JSON.parse(parts));
  await runAll(readsOfUnsent);
  await appStorage.removeItem(UNSENT_PARTS);
}

const runAll = (clears: Iterable<Clear>) => Promise.all([...clears].map(attempt));

/** What fails to clear does not keep the rest from it. */
async function attempt(clear: Clear): Promise<void> {
  try {
    await clear();
  } catch (error) {
    console.error('[Auth] Not cleared:', error);
  }
}

async function removeAllBut(stays: (record: string) => boolean): Promise<void> {
  for (const key of keyValueStore.getAllKeys()) if (!stays(key)) keyValueStore.delete(key);
  await removeRecords((record) => !stays(record));
}
