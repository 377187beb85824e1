import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'supervision.title' };

const SupervisionSettingsScreen = lazyScreen(
  async () =>
    (await import('@/components/companion/supervision/SupervisionSettingsScreen')).SupervisionSettingsScreen,
);

export default function SupervisionSettingsRoute() {
  return <SupervisionSettingsScreen />;
}
