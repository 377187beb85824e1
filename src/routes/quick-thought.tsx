import { lazyScreen } from '@/components/shell/lazyScreen';

const QuickThoughtScreen = lazyScreen(
  async () => (await import('@/components/chat/QuickThoughtScreen')).QuickThoughtScreen,
);

export default function QuickThoughtRoute() {
  return <QuickThoughtScreen />;
}
