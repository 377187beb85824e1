/*
 * Shows the AI memory's chat history, whose screen is imported lazily from the chat components,
 * not the companion ones.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'ai_memory.tab_chat_history' };

const AIMemoryHistoryScreen = lazyScreen(
  async () => (await import('@/components/chat/AIMemoryHistoryScreen')).AIMemoryHistoryScreen,
);

export default function AIMemoryHistoryRoute() {
  return <AIMemoryHistoryScreen />;
}
