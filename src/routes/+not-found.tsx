/*
 * Shows the not-found screen for addresses that match no route, with a header look of its own.
 */
import { NotFoundScreen } from '@/components/shell/NotFoundScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'own', needsNobody: true };

export default function NotFoundRoute() {
  return <NotFoundScreen />;
}
