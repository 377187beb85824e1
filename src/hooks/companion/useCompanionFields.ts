import type { AppUser } from '@/domain/account/appUser';
import { useAuthStore } from '@/store/account/auth';
import { readCompanionSnapshot } from '@/store/companion/companionSnapshot';

/** The companion's picture and name; until the user's profile has been read, those that this device last knew. */
export function useCompanionFields(): Pick<AppUser, 'companionAvatarUrl' | 'companionName'> {
  const avatarUrl = useAuthStore(({ user }) => user?.companionAvatarUrl);
  const name = useAuthStore(({ user }) => user?.companionName);
  const snapshot = avatarUrl === undefined || name === undefined ? readCompanionSnapshot() : null;
  return {
    companionAvatarUrl: avatarUrl === undefined ? snapshot?.companionAvatarUrl : avatarUrl,
    companionName: name === undefined ? snapshot?.companionName : name,
  };
}
