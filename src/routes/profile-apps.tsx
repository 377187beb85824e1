import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'profile.apps.title' };

const ProfileAppsScreen = lazyScreen(
  async () => (await import('@/components/profile/apps/ProfileAppsScreen')).ProfileAppsScreen,
);

export default function ProfileAppsRoute() {
  return <ProfileAppsScreen />;
}
