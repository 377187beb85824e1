import { useAuthStore } from '@/store/account/auth';
import { adoptIfStill } from './adoptUser';
import { getSession } from './authClient';

/** Reads the user anew from the service; never rejects. */
export async function refreshUser(): Promise<void> {
  const asker = useAuthStore.getState().user?.id;
  const { data, error } = await getSession({ query: { disableCookieCache: true } });
  if (error) console.warn('[Auth] User not refreshed:', error.message ?? error.code);
  if (data) await adoptIfStill(asker, data.user);
}
