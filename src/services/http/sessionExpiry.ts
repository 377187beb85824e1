import { isAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { authClient } from '@/services/auth/authClient';
import { useAuthStore } from '@/store/auth';

const GUARD_MS = 3000;

let openSignIn: () => void = () => {};

/** Says how to get to the sign-in; the user is cleared by then. */
export function onSessionExpired(handler: () => void): void {
  openSignIn = handler;
}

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
  try {
    openSignIn();
  } catch (error) {
    // The router may not be there yet; its guard then finds nobody signed in.
    console.info('[API Client] Sign-in not opened:', error);
  }
}

export type RefreshOutcome = 'ok' | 'expired' | 'failed';

let refresh: Promise<RefreshOutcome> | null = null;

/** Asks the service whether the session lives on; requests that fail meanwhile share the answer. */
export function refreshSession(): Promise<RefreshOutcome> {
  refresh ??= readSession().finally(() => {
    refresh = null;
  });
  return refresh;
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
