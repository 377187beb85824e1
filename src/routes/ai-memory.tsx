import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'ai_memory.title' };

export default function AIMemoryRoute() {
  return <PlaceholderScreen title="ai_memory.title" />;
}
