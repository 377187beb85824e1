import type { ProfilePreferences } from '@/domain/account/appUser';
import { useSavingSwitches } from '@/hooks/shell/useSavingSwitches';
import { updateUserProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';
import { usersWork } from '@/sync/usersWork';

/** The preferences of the signed-in user that are on or off. */
export type UserSwitch = {
  [Field in keyof ProfilePreferences]-?: ProfilePreferences[Field] extends boolean | undefined
    ? Field
    : never;
}[keyof ProfilePreferences];

/**
 * The user's own preferences as switches that save by themselves. When that fails, a switch goes back, and only it:
 * whatever else has changed in the user's record since then stays.
 */
export function useUserSwitch(onFailure: (error: unknown) => void) {
  const user = useAuthStore((state) => state.user);
  const switches = useSavingSwitches<UserSwitch>(onFailure);
  return {
    /** `unknown` is how the switch stands while the user's record lacks it. */
    isOn: (field: UserSwitch, unknown = true): boolean => switches.isOn(field, user?.[field] ?? unknown),
    isSaving: switches.isSaving,
    async turn(field: UserSwitch, isOn: boolean): Promise<void> {
      if (user) await switches.turn(field, isOn, () => save(field, isOn));
    },
  };
}

async function save(field: UserSwitch, isOn: boolean): Promise<void> {
  const isStillThere = usersWork();
  const before = useAuthStore.getState().user?.[field];
  keep(field, isOn);
  try {
    await updateUserProfile({ [field]: isOn });
    // A record that was asked for before the tap may have come meanwhile.
    keep(field, isOn);
  } catch (error) {
    if (isStillThere()) keep(field, before);
    throw error;
  }
}

function keep(field: UserSwitch, isOn: boolean | undefined): void {
  const { user, setUser } = useAuthStore.getState();
  if (user) setUser({ ...user, [field]: isOn });
}
