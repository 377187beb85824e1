import { useSession } from '@/services/auth/session';
import { useAuthStore } from '@/store/account/auth';

/**
 * The id of the user whose data may be sent and stored now. Null while nobody is signed in and while one account
 * takes the place of another: the session is the new user's then, but the device still holds the old one's data.
 */
export function accountInForce(): string | null {
  const { user, isLoggingOut } = useAuthStore.getState();
  const session = useSession.getState().data?.user;
  if (!user || isLoggingOut || (session && session.id !== user.id)) return null;
  return String(user.id);
}

/** Calls the listener whenever that may have changed; returns the function that ends it. */
export function onAccountChange(listener: () => void): () => void {
  const endings = [useAuthStore.subscribe(listener), useSession.subscribe(listener)];
  return () => {
    for (const end of endings) end();
  };
}
