import { create } from 'zustand';
import type { SessionUser } from '@/domain/account/appUser';

export interface SessionState {
  data: { user: SessionUser } | null;
  /** Nobody has read the session since the app started. */
  isPending: boolean;
  /** It has ended, or something was refused for want of one: somebody has to sign in before the app goes on. */
  isMissed: boolean;
}

/** The session as the service last reported it. */
export const useSession = create<SessionState>()(() => ({ data: null, isPending: true, isMissed: false }));

/** Notes who a sign-in or a read found, or that there is nobody. */
export function settleSession(user: SessionUser | null): void {
  useSession.setState({ data: user && { user }, isPending: false, ...(user && { isMissed: false }) });
}

/** Notes that the app can't go on without a session. */
export function missSession(): void {
  useSession.setState({ data: null, isPending: false, isMissed: true });
}

/** The user has been led to the sign-in. */
export function showSignIn(): void {
  useSession.setState({ isMissed: false });
}
