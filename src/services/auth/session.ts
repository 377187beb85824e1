import { create } from 'zustand';
import type { SessionUser } from '@/domain/account/appUser';

export interface SessionState {
  data: { user: SessionUser } | null;
  /** Nobody has read the session since the app started. */
  isPending: boolean;
}

/** The session as the service last reported it. */
export const useSession = create<SessionState>()(() => ({ data: null, isPending: true }));

let revision = 0;

/** Changes with each sign-in and sign-out: an answer that was asked for before then is worth nothing. */
export const sessionRevision = (): number => revision;

/** Notes who a sign-in or a read found, or that a sign-out left nobody. */
export function settleSession(user: SessionUser | null): void {
  if (user?.id !== useSession.getState().data?.user.id) revision++;
  useSession.setState({ data: user && { user }, isPending: false });
}
