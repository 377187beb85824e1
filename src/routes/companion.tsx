/*
 * Shows the companion's main screen through a lazy import and exports the title for its header.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'companion.title' };

const CompanionScreen = lazyScreen(
  async () => (await import('@/components/companion/persona/CompanionScreen')).CompanionScreen,
);

export default function CompanionRoute() {
  return <CompanionScreen />;
}
