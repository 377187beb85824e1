import type { AppUser } from '@/domain/account/appUser';
import { refreshUser } from '@/services/auth/refreshUser';
import { updateCompanionName, updateCompanionPersonality } from '@/services/companion/companionService';
import { useAuthStore } from '@/store/account/auth';

type Field = 'companionName' | 'companionPersonality';

const SAVE = { companionName: updateCompanionName, companionPersonality: updateCompanionPersonality };

/** Changes how the companion is called or speaks, with null for the default; fails unless the service has taken it. */
export async function saveCompanionField(field: Field, text: string): Promise<void> {
  const value = text.trim() || null;
  await SAVE[field](value);
  keepCompanionField(field, value);
  // A record that was asked for before the save may come after it.
  void refreshUser();
}

/** Shows it on this device. */
export function keepCompanionField(field: Field, value: AppUser[Field]): void {
  const { user, setUser } = useAuthStore.getState();
  if (user) setUser({ ...user, [field]: value });
}
