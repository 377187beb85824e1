import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'form' };

const AnchorFormScreen = lazyScreen(
  async () => (await import('@/components/home/routine/AnchorFormScreen')).AnchorFormScreen,
);

export default function RoutineAnchorFormRoute() {
  return <AnchorFormScreen {...useLocalSearchParams()} />;
}
