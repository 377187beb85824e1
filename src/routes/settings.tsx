import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'profile.menu_settings', needsNobody: true };

const SettingsScreen = lazyScreen(
  async () => (await import('@/components/profile/SettingsScreen')).SettingsScreen,
);

export default function SettingsRoute() {
  return <SettingsScreen />;
}
