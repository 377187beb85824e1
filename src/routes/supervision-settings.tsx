import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'supervision.title' };

export default function SupervisionSettingsRoute() {
  return <PlaceholderScreen title="supervision.title" />;
}
