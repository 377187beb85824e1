import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'companion.title' };

export default function CompanionRoute() {
  return <PlaceholderScreen title="companion.title" />;
}
