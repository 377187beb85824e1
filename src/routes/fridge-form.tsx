/*
 * Shows the fridge form; the address parameters are spread into props, so their names must match
 * those the screen takes.
 */
import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'form' };

const FridgeFormScreen = lazyScreen(
  async () => (await import('@/components/household/fridge/FridgeFormScreen')).FridgeFormScreen,
);

export default function FridgeFormRoute() {
  return <FridgeFormScreen {...useLocalSearchParams()} />;
}
