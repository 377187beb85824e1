import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'launchPage.title', needsNobody: true };

const LaunchPageSettingsScreen = lazyScreen(
  async () => (await import('@/components/profile/LaunchPageSettingsScreen')).LaunchPageSettingsScreen,
);

export default function LaunchPageSettingsRoute() {
  return <LaunchPageSettingsScreen />;
}
