import type { ReactElement } from 'react';
import { getAuthCookie } from '@/services/auth/authCookie';
import { useAuthStore } from '@/store/account/auth';
import { guardedScreen } from './guardedScreen';
import { headerOf } from './routeHeader';
import { Waiting } from './Waiting';

interface Props {
  route: { name: string };
  children: ReactElement;
}

/** The layout of the root stack's screens. */
export function rootScreen(props: Props) {
  const screen = guardedScreen(props);
  return headerOf(props.route.name).needsNobody ? screen : <UsersOnly>{screen}</UsersOnly>;
}

/**
 * The device keeps its user's data when their session ends, for their return. Until then nobody sees anything of it,
 * whatever led here.
 */
function UsersOnly({ children }: { children: ReactElement }) {
  // At a start the session is known before its user; without a network nothing else is.
  const isTheirs = useAuthStore(
    ({ user, isInitializing }) => !!user || (isInitializing && !!getAuthCookie()),
  );
  return isTheirs ? children : <Waiting />;
}
