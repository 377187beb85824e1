import { FridgeButtons, FridgeTitle } from '@/components/household/fridge/FridgeHeader';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'navigation.fridge', Title: FridgeTitle, Right: FridgeButtons };

const FridgeScreen = lazyScreen(
  async () => (await import('@/components/household/fridge/FridgeScreen')).FridgeScreen,
);

export default function FridgeRoute() {
  return <FridgeScreen />;
}
