/*
 * Shows the memories part of the AI memory through a lazy import and exports the title for its
 * header.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'ai_memory.tab_memory' };

const AIMemoryMemoriesScreen = lazyScreen(
  async () => (await import('@/components/companion/memory/AIMemoryMemoriesScreen')).AIMemoryMemoriesScreen,
);

export default function AIMemoryMemoriesRoute() {
  return <AIMemoryMemoriesScreen />;
}
