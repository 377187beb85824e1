import { removeRecords } from '@/platform/persistStorage';
import { keyValueStore } from '@/platform/storage';
import { isKeptForReturn, isOfDevice } from './lastingRecords';
import { type Clear, clearsAtSignOut, clearsForOthers, readiesForOthers, readsAtReturn } from './signOutWipe';

/** Clears the device of the user who leaves it, but for what waits for their return. Never rejects. */
export async function wipeLocalData(): Promise<void> {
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
