import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'ai_memory.tab_chat_history' };

export default function AIMemoryHistoryRoute() {
  return <PlaceholderScreen title="ai_memory.tab_chat_history" />;
}
