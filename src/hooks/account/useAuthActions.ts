import { useRef } from 'react';
import { clock } from '@/platform/clock';
import * as actions from '@/services/auth/signInActions';
import { signOutOfDevice } from '@/services/auth/signOutOfDevice';
import { useAuthStore } from '@/store/account/auth';

const SETTLE_MS = 1000;

/** Everything that changes who is signed in; where they belong from then on follows by itself. */
export function useAuthActions() {
  const busy = useRef(false);
  const { clearError, setMessage } = useAuthStore.getState();

  /** Ends the session and removes the user's data from the device; without an answer nothing is lost. */
  const logout = async (endSession?: () => unknown) => {
    if (busy.current) return;
    busy.current = true;
    await signOutOfDevice(endSession);
    clock.setTimeout(() => {
      busy.current = false;
    }, SETTLE_MS);
  };

  return { ...actions, clearError, setMessage, logout };
}
