import { Redirect, useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'form' };

const AnchorFormScreen = lazyScreen(
  async () => (await import('@/components/home/routine/AnchorFormScreen')).AnchorFormScreen,
);

export default function RoutineAnchorFormRoute() {
  const params = useLocalSearchParams<{ id?: string; title?: string }>();
  // The record comes along with its id. Who has only that finds it in its list.
  if (params.id && !params.title) return <Redirect href="/routine-template" />;
  return <AnchorFormScreen {...params} />;
}
