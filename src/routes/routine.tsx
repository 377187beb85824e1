import { RoutineSettingsButton } from '@/components/home/routine/RoutineSettingsButton';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'routine.title', Right: RoutineSettingsButton };

const RoutineScreen = lazyScreen(
  async () => (await import('@/components/home/routine/RoutineScreen')).RoutineScreen,
);

export default function RoutineRoute() {
  return <RoutineScreen />;
}
