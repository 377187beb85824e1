import { useShallow } from 'zustand/react/shallow';
import { type AuthState, useAuthStore } from '@/store/account/auth';

/** What screens and the route guard need to know of the signed-in user. */
export function useAuthState() {
  return useAuthStore(useShallow(derive));
}

const derive = (state: AuthState) => ({
  isAuthenticated: state.user !== null && !state.isLoggingOut,
  isLoading: state.isInitializing,
  isOperationLoading: state.isLoading,
  user: state.user,
  error: state.error,
  message: state.message,
});
