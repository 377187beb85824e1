import { create } from 'zustand';
import type { AppUser } from '@/domain/account/appUser';
import { clearCompanionSnapshot, syncCompanionSnapshot } from '@/store/companion/companionSnapshot';

export interface AuthState {
  user: AppUser | null;
  /** A sign-in runs. */
  isLoading: boolean;
  /** The app has just started and does not know its user yet. */
  isInitializing: boolean;
  isLoggingOut: boolean;
  error: string | null;
  message: string | null;

  setUser(user: AppUser | null): void;
  /** Ends the session on this device: the user and their companion go. */
  clearUser(): void;
  setIsLoading(isLoading: boolean): void;
  setIsInitializing(isInitializing: boolean): void;
  setIsLoggingOut(isLoggingOut: boolean): void;
  setError(error: string): void;
  clearError(): void;
  setMessage(message: string | null): void;
  clearMessage(): void;
}

/** The signed-in user and the state of signing in and out; in memory only. */
export const useAuthStore = create<AuthState>()((set, get) => ({
  user: null,
  isLoading: false,
  isInitializing: true,
  isLoggingOut: false,
  error: null,
  message: null,

  setUser(user) {
    if (JSON.stringify(user) === JSON.stringify(get().user)) return;
    set({ user });
    if (user) syncCompanionSnapshot(user);
  },
  clearUser() {
    clearCompanionSnapshot();
    set({ user: null });
  },
  setIsLoading: (isLoading) => set({ isLoading }),
  setIsInitializing: (isInitializing) => set({ isInitializing }),
  setIsLoggingOut: (isLoggingOut) => set({ isLoggingOut }),
  setError: (error) => set({ error, message: null }),
  clearError: () => set({ error: null }),
  setMessage: (message) => set({ message, error: null }),
  clearMessage: () => set({ message: null }),
}));

/** Hears of each user who signs out, whose session ends, or whose place another takes. */
export const onUserLeft = (listener: () => void): (() => void) =>
  useAuthStore.subscribe(({ user }, { user: last }) => {
    if (last && user?.id !== last.id) listener();
  });

/** As text, whichever type the service gave it; null when nobody is signed in. */
export function signedInUserId(): string | null {
  const id = useAuthStore.getState().user?.id;
  return id === undefined ? null : String(id);
}

let refreshed = false;

/** True once until the next sign-out: the one time that an incomplete session record is read again. */
export function shouldRefreshSession(): boolean {
  const first = !refreshed;
  refreshed = true;
  return first;
}

export function resetSessionRefreshFlag(): void {
  refreshed = false;
}
