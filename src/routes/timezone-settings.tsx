import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'profile.menu_timezone', needsNobody: true };

const TimezoneSettingsScreen = lazyScreen(
  async () => (await import('@/components/profile/TimezoneSettingsScreen')).TimezoneSettingsScreen,
);

export default function TimezoneSettingsRoute() {
  return <TimezoneSettingsScreen />;
}
