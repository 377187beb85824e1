import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'ai_memory.tab_profile' };

export default function AIMemoryProfileRoute() {
  return <PlaceholderScreen title="ai_memory.tab_profile" />;
}
