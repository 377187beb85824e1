/*
 * Shows the changelog through a lazy import; its header look is "none", so the settings name no
 * title.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'none', needsNobody: true };

const ChangelogScreen = lazyScreen(
  async () => (await import('@/components/messages/changelog/ChangelogScreen')).ChangelogScreen,
);

export default function ChangelogRoute() {
  return <ChangelogScreen />;
}
