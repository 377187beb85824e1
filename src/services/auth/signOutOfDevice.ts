import { resetSessionRefreshFlag, useAuthStore } from '@/store/account/auth';
import { forgetUser } from './adoptUser';
import { signOut } from './authClient';
import { missSession } from './session';

/** Whether it succeeded; a failure leaves the user signed in, with their data. */
export async function signOutOfDevice(endSession: () => unknown = signOut): Promise<boolean> {
  const { user, setError, setIsLoggingOut } = useAuthStore.getState();
  setIsLoggingOut(true);
  try {
    await endSession();
    await forgetUser();
    // A page that is open to everybody offers it as well, and then no user's leaving leads to the sign-in.
    if (!user) missSession();
    resetSessionRefreshFlag();
    return true;
  } catch (error) {
    console.error('[Auth] Logout failed:', error instanceof Error ? error.message : error);
    setError('Logout failed');
    return false;
  } finally {
    setIsLoggingOut(false);
  }
}
