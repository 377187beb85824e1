import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { PREFERENCES } from '@/domain/account/appUser';
import { getProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';

/** Reads the user's preferences whenever the screen comes to the front: the record of a session lacks them. */
export function useFreshPreferences(): void {
  useFocusEffect(
    useCallback(() => {
      // What the device holds stays on screen.
      loadPreferences().catch(() => undefined);
    }, []),
  );
}

async function loadPreferences(): Promise<void> {
  const before = useAuthStore.getState().user;
  const profile = await getProfile();
  const { user, setUser } = useAuthStore.getState();
  if (!user) return;
  // The answer may be older than what was changed since the question.
  const told = PREFERENCES.filter((field) => profile[field] !== undefined && user[field] === before?.[field]);
  setUser({ ...user, ...Object.fromEntries(told.map((field) => [field, profile[field]])) });
}
