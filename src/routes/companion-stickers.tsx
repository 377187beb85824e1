/*
 * Shows the companion's stickers through a lazy import and exports a header that sets only its
 * title.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'companion.stickers.title' };

const CompanionStickersScreen = lazyScreen(
  async () =>
    (await import('@/components/companion/persona/CompanionStickersScreen')).CompanionStickersScreen,
);

export default function CompanionStickersRoute() {
  return <CompanionStickersScreen />;
}
