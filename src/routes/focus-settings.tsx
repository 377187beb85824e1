import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'own', title: 'focus.settings.title' };

export default function FocusSettingsRoute() {
  return <PlaceholderScreen title="focus.settings.title" />;
}
