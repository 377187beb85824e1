import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'none' };

export default function CompanionSetupRoute() {
  return <PlaceholderScreen title="companion.title" />;
}
