import { Index } from '@/components/shell/Index';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'none' };

export default function IndexRoute() {
  return <Index />;
}
