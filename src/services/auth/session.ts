import { create } from 'zustand';
import type { SessionUser } from '@/domain/account/appUser';

export interface SessionState {
  data: { user: SessionUser } | null;
  /** Nobody has read the session since the app started. */
  isPending: boolean;
}

/** The session as the service last reported it. */
export const useSession = create<SessionState>()(() => ({ data: null, isPending: true }));

/** Notes who a sign-in or a read found, or that a sign-out left nobody. */
export function settleSession(user: SessionUser | null): void {
  useSession.setState({ data: user && { user }, isPending: false });
}
