import { QuickThoughtMenu } from '@/components/chat/header/QuickThoughtMenu';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { Right: QuickThoughtMenu };

const QuickThoughtScreen = lazyScreen(
  async () => (await import('@/components/chat/QuickThoughtScreen')).QuickThoughtScreen,
);

export default function QuickThoughtRoute() {
  return <QuickThoughtScreen />;
}
