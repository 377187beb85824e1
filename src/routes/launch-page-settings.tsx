import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'launchPage.title' };

export default function LaunchPageSettingsRoute() {
  return <PlaceholderScreen title="launchPage.title" />;
}
