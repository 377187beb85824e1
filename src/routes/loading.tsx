import { LoadingScreen } from '@/components/shell/LoadingScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'none', needsNobody: true };

export default function LoadingRoute() {
  return <LoadingScreen />;
}
