import { type AppUser, COMPANION_FIELDS } from '@/domain/account/appUser';
import { keyValueStore } from '@/platform/storage';

const KEY = 'companion_snapshot_v1';

/** The companion of the device's last user, shown until their profile has been read. */
export interface CompanionSnapshot {
  userId: string;
  companionAvatarUrl: string | null;
  companionName: string | null;
  companionPersonality: string | null;
}

export function readCompanionSnapshot(): CompanionSnapshot | null {
  try {
    return JSON.parse(keyValueStore.getString(KEY) || 'null') as CompanionSnapshot | null;
  } catch {
    return null;
  }
}

export function clearCompanionSnapshot(): void {
  keyValueStore.delete(KEY);
}

/** Follows a stored user record; one that does not carry the companion leaves the same user's snapshot alone. */
export function syncCompanionSnapshot(user: AppUser): void {
  const userId = String(user.id);
  const previous = readCompanionSnapshot();
  if (COMPANION_FIELDS.every((field) => user[field] === undefined)) {
    if (previous && previous.userId !== userId) clearCompanionSnapshot();
    return;
  }
  const companionAvatarUrl = user.companionAvatarUrl ?? null;
  const snapshot: CompanionSnapshot = {
    userId,
    companionAvatarUrl,
    companionName: user.companionName ?? null,
    companionPersonality: user.companionPersonality ?? null,
  };
  keyValueStore.set(KEY, JSON.stringify(snapshot));
  if (companionAvatarUrl && companionAvatarUrl !== previous?.companionAvatarUrl) {
    void fetchToDisk(companionAvatarUrl);
  }
}

/** The picture library is loaded for it, as the start of a signed-out app has no use for one. */
async function fetchToDisk(url: string): Promise<void> {
  try {
    const { Image } = await import('expo-image');
    await Image.prefetch(url, 'disk');
  } catch {
    // The chat loads the picture itself when it shows it.
  }
}
