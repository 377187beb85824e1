/*
 * Shows the companion's setup through a lazy import, with the header look "none" and no title.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'none' };

const CompanionSetupScreen = lazyScreen(
  async () => (await import('@/components/companion/persona/CompanionSetupScreen')).CompanionSetupScreen,
);

export default function CompanionSetupRoute() {
  return <CompanionSetupScreen />;
}
