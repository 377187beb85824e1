import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'rituals.title' };

const RitualsScreen = lazyScreen(
  async () => (await import('@/components/home/rituals/RitualsScreen')).RitualsScreen,
);

export default function RitualsRoute() {
  return <RitualsScreen />;
}
