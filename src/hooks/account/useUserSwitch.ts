import { useRef, useState } from 'react';
import type { ProfilePreferences } from '@/domain/account/appUser';
import { updateUserProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';
import { usersWork } from '@/sync/usersWork';

/** The preferences of the signed-in user that are on or off. */
export type UserSwitch = {
  [Field in keyof ProfilePreferences]-?: ProfilePreferences[Field] extends boolean | undefined
    ? Field
    : never;
}[keyof ProfilePreferences];

type Switches = Partial<Record<UserSwitch, boolean>>;

/**
 * The switches of a screen that save by themselves. One moves at once and rests until the service has answered; when that
 * fails, it goes back, and only it: whatever else has changed in the user's record since then stays.
 */
export function useUserSwitch(onFailure: (error: unknown) => void) {
  const user = useAuthStore((state) => state.user);
  const [underWay, setUnderWay] = useState<Switches>({});
  const locked = useRef(new Set<UserSwitch>());

  async function turn(field: UserSwitch, isOn: boolean): Promise<void> {
    const { user } = useAuthStore.getState();
    if (!user || locked.current.has(field)) return;
    const isStillThere = usersWork();
    const before = user[field];
    locked.current.add(field);
    setUnderWay((others) => ({ ...others, [field]: isOn }));
    keep(field, isOn);
    try {
      await updateUserProfile({ [field]: isOn });
      // A record that was asked for before the tap may have come meanwhile.
      if (isStillThere()) keep(field, isOn);
    } catch (error) {
      if (!isStillThere()) return;
      keep(field, before);
      onFailure(error);
    } finally {
      locked.current.delete(field);
      setUnderWay(({ [field]: _, ...others }) => others);
    }
  }

  return {
    /** `unknown` is how the switch stands while the user's record lacks it. */
    isOn: (field: UserSwitch, unknown = true): boolean => underWay[field] ?? user?.[field] ?? unknown,
    isSaving: (field: UserSwitch): boolean => field in underWay,
    turn,
  };
}

function keep(field: UserSwitch, isOn: boolean | undefined): void {
  const { user, setUser } = useAuthStore.getState();
  if (user) setUser({ ...user, [field]: isOn });
}
