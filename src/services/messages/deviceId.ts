import { clock } from '@/platform/clock';
import { randomBase36 } from '@/platform/randomId';
import { appStorage } from '@/platform/storage';

const KEY = 'corvanta_device_id';

/** Names this installation to the service, whoever uses it. While it can't be stored it is another each time. */
export async function getOrCreateDeviceId(): Promise<string> {
  try {
    const known = await appStorage.getItem(KEY);
    if (known) return known;
    const id = `android_${randomBase36(11)}${clock.now().toString(36)}_${randomBase36(6)}`;
    await appStorage.setItem(KEY, id);
    return id;
  } catch {
    return `android_temp_${randomBase36(11)}${clock.now().toString(36)}`;
  }
}

export async function getCurrentDeviceId(): Promise<string | null> {
  return appStorage.getItem(KEY).catch(() => null);
}

export const getCurrentPlatform = () => 'android' as const;
