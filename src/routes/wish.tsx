import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'own' };

const WishScreen = lazyScreen(async () => (await import('@/components/messages/wish/WishScreen')).WishScreen);

export default function WishRoute() {
  return <WishScreen />;
}
