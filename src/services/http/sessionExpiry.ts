import { isAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { authClient } from '@/services/auth/authClient';
import { missSession } from '@/services/auth/session';
import { useAuthStore } from '@/store/account/auth';

const GUARD_MS = 3000;

let isGuarded = false;

/** Ends the session on this device, once for all requests that notice it together. */
export function handleSessionExpired(): void {
  // Requests go on failing after a sign-out; they must not pull anybody away from the page they are on.
  if (isGuarded || !useAuthStore.getState().user) return;
  isGuarded = true;
  clock.setTimeout(() => {
    isGuarded = false;
  }, GUARD_MS);
  console.info('[API Client] Session expired, redirecting to login');
  useAuthStore.getState().clearUser();
}

type RefreshOutcome = 'ok' | 'expired' | 'failed';

let refresh: Promise<RefreshOutcome> | null = null;

/**
 * Asks the service whether the session lives on, for a request that it refused; those that fail meanwhile share the
 * answer. `userId` is who was signed in when the request began: without anybody it leads to the sign-in.
 */
export async function refreshSession(userId: string | null): Promise<RefreshOutcome> {
  refresh ??= readSession().finally(() => {
    refresh = null;
  });
  const outcome = await refresh;
  if (outcome === 'expired' && userId === null) missSession();
  return outcome;
}

async function readSession(): Promise<RefreshOutcome> {
  try {
    const { data, error } = await authClient.getSession();
    if (error) throw new Error(error.message ?? error.code ?? 'unreadable');
    if (data?.user) return 'ok';
  } catch (error) {
    console.warn('[API Client] Session refresh error:', error);
    return 'failed';
  }
  // Work in the background may not be able to read the cookie, which proves nothing.
  if (!isAppActive()) return 'failed';
  handleSessionExpired();
  return 'expired';
}
