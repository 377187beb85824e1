import { resetSessionRefreshFlag, useAuthStore } from '@/store/account/auth';
import { forgetUser } from './adoptUser';
import { signOut } from './authClient';

/** Whether it succeeded; a failure leaves the user signed in, with their data. */
export async function signOutOfDevice(endSession: () => unknown = signOut): Promise<boolean> {
  const { setError, setIsLoggingOut } = useAuthStore.getState();
  setIsLoggingOut(true);
  try {
    await endSession();
    await forgetUser();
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
