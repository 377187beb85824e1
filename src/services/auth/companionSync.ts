import type { UserId } from '@/domain/account/appUser';
import { getProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';
import { persistUserSnapshot } from './adoptUser';

let lastSynced: UserId | null = null;

/** Brings the companion of a user whose session lacks it; never rejects. */
export async function syncCompanionFields(userId: UserId): Promise<void> {
  const known = useAuthStore.getState().user?.companionAvatarUrl !== undefined;
  if (userId === lastSynced && known) return;
  lastSynced = userId;
  try {
    const profile = await getProfile();
    const { user, setUser, isLoggingOut } = useAuthStore.getState();
    if (!user || user.id !== profile.id || isLoggingOut) return;
    const withCompanion = {
      ...user,
      companionAvatarUrl: profile.companionAvatarUrl ?? null,
      companionName: profile.companionName ?? null,
      companionPersonality: profile.companionPersonality ?? null,
    };
    setUser(withCompanion);
    await persistUserSnapshot(withCompanion);
  } catch {
    lastSynced = null;
  }
}
