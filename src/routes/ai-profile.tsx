/*
 * Shows the AI profile screen through a lazy import and exports a header that sets only its title.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'companion.ai_profile.title' };

const AiProfileScreen = lazyScreen(
  async () => (await import('@/components/companion/persona/AiProfileScreen')).AiProfileScreen,
);

export default function AiProfileRoute() {
  return <AiProfileScreen />;
}
