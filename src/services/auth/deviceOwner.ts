import type { UserId } from '@/domain/account/appUser';
import { simpleHash } from '@/domain/vocabulary/simpleHash';
import { keyValueStore } from '@/platform/storage';
import { clearKeptRecords } from './wipeLocalData';

const OWNER = 'device_owner';

/**
 * Some records outlast a sign-out (`lastingRecords`). They wait for their user only: they go when somebody else signs
 * in.
 */
export async function takeOverDevice(id: UserId): Promise<void> {
  // A mark will do to know them again; nobody's id has to stay behind for it.
  const owner = simpleHash(String(id)).toString(36);
  const last = keyValueStore.getString(OWNER);
  if (last !== undefined && last !== owner) await clearKeptRecords();
  keyValueStore.set(OWNER, owner);
}
