import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'home.quick_thought' };

const QuickThoughtHistoryScreen = lazyScreen(
  async () => (await import('@/components/chat/QuickThoughtHistoryScreen')).QuickThoughtHistoryScreen,
);

export default function QuickThoughtHistoryRoute() {
  return <QuickThoughtHistoryScreen />;
}
