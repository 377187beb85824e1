import type { RouteHeader } from '@/components/shell/routeHeader';
import { Waiting } from '@/components/shell/Waiting';

export const header: RouteHeader = { look: 'none', needsNobody: true };

/** Where a start without an address lands until it is known where the user belongs. */
export default function IndexRoute() {
  return <Waiting />;
}
