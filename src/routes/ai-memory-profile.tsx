/*
 * Shows the profile part of the AI memory through a lazy import and exports the title for its
 * header.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'ai_memory.tab_profile' };

const AIMemoryProfileScreen = lazyScreen(
  async () => (await import('@/components/companion/memory/AIMemoryProfileScreen')).AIMemoryProfileScreen,
);

export default function AIMemoryProfileRoute() {
  return <AIMemoryProfileScreen />;
}
