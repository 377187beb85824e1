import type { UserId } from '@/domain/account/appUser';
import { simpleHash } from '@/domain/vocabulary/illustrationChoice';
import { appStorage, keyValueStore } from '@/platform/storage';
import { registeredClears } from './signOutWipe';

const OWNER = 'device_owner';

/** What stays whoever uses the device. */
const OF_DEVICE: ReadonlySet<string> = new Set([
  OWNER,
  'api_endpoint_cache_v1',
  'attribution.firstTouchSent',
  'corvanta_device_id',
  'home-shake-hint-disabled',
  'lastShownUpdateVersion',
  'lastUpdateCheck',
  'lastUpdateDismissed',
  'timezone_manually_updated',
  'user_language',
  'voice_server_probe_v1',
]);

/**
 * Some records outlast a sign-out, because the service does not hold them or because they are worth having at once.
 * They wait for their user only: they go when somebody else signs in.
 */
export async function takeOverDevice(id: UserId): Promise<void> {
  // A mark will do to know them again; nobody's id has to stay behind for it.
  const owner = simpleHash(String(id)).toString(36);
  const last = keyValueStore.getString(OWNER);
  if (last !== undefined && last !== owner) await clearKeptRecords();
  keyValueStore.set(OWNER, owner);
}

/** For somebody else, and when the user has deleted their account and won't be back. */
export async function clearKeptRecords(): Promise<void> {
  await Promise.allSettled(registeredClears('keptForReturn').map(async (clear) => clear()));
  await appStorage.multiRemove((await appStorage.getAllKeys()).filter(isPersonal));
  keyValueStore.getAllKeys().filter(isPersonal).forEach(keyValueStore.delete);
}

const isPersonal = (key: string) => !OF_DEVICE.has(key);
