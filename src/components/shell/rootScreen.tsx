import type { ReactElement } from 'react';
import { getAuthCookie } from '@/services/auth/authCookie';
import { expectsUser } from '@/services/openingAddress';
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
  const { name } = props.route;
  const screen = guardedScreen(props);
  return headerOf(name).needsNobody ? screen : <UsersOnly route={name}>{screen}</UsersOnly>;
}

const TABS = '(app)';

/**
 * The device keeps its user's data when their session ends, for their return. Until then nobody sees anything of it,
 * whatever led here.
 */
function UsersOnly({ route, children }: { route: string; children: ReactElement }) {
  // At a start the session is known before its user, whom the last run may have left. Without one a screen would ask
  // for nobody's data, and say that it could not be loaded. The tabs wait by themselves: later they would have forgotten
  // which of them the address names.
  const isTheirs = useAuthStore(
    ({ user, isInitializing }) =>
      !!user || (isInitializing && !!getAuthCookie() && (route === TABS || expectsUser())),
  );
  return isTheirs ? children : <Waiting />;
}
