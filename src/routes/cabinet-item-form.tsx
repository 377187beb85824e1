/*
 * Shows the form for a cabinet item; the address parameters are spread into props, so their names
 * must match those the screen takes.
 */
import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'form' };

const CabinetItemFormScreen = lazyScreen(
  async () => (await import('@/components/household/cabinet/CabinetItemFormScreen')).CabinetItemFormScreen,
);

export default function CabinetItemFormRoute() {
  return <CabinetItemFormScreen {...useLocalSearchParams()} />;
}
