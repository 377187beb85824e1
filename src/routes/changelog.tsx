import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'none' };

const ChangelogScreen = lazyScreen(
  async () => (await import('@/components/messages/changelog/ChangelogScreen')).ChangelogScreen,
);

export default function ChangelogRoute() {
  return <ChangelogScreen />;
}
