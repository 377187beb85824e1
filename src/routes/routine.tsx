import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'navigation.routine' };

export default function RoutineRoute() {
  return <PlaceholderScreen title="navigation.routine" />;
}
