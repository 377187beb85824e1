/*
 * Shows the screen for the companion's personality through a lazy import and exports a header that
 * sets only its title.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'companion.personality.title' };

const CompanionPersonalityScreen = lazyScreen(
  async () =>
    (await import('@/components/companion/persona/CompanionPersonalityScreen')).CompanionPersonalityScreen,
);

export default function CompanionPersonalityRoute() {
  return <CompanionPersonalityScreen />;
}
