import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'profile.menu_timezone' };

export default function TimezoneSettingsRoute() {
  return <PlaceholderScreen title="profile.menu_timezone" />;
}
