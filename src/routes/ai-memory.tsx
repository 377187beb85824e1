/*
 * Shows the AI memory's main screen through a lazy import and exports the title for its header.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'ai_memory.title' };

const AIMemoryScreen = lazyScreen(
  async () => (await import('@/components/companion/memory/AIMemoryScreen')).AIMemoryScreen,
);

export default function AIMemoryRoute() {
  return <AIMemoryScreen />;
}
