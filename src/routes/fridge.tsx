/*
 * Shows the fridge screen through a lazy import, with TitleBesideTwo as the header's title
 * component and ScreensButtons on its right.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';
import { ScreensButtons, TitleBesideTwo } from '@/components/ui/header';

export const header: RouteHeader = {
  title: 'navigation.fridge',
  Title: TitleBesideTwo,
  Right: ScreensButtons,
};

const FridgeScreen = lazyScreen(
  async () => (await import('@/components/household/fridge/FridgeScreen')).FridgeScreen,
);

export default function FridgeRoute() {
  return <FridgeScreen />;
}
