import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = {
  title: 'routine.title',
  button: {
    icon: 'settings-outline',
    iconFamily: 'rounded',
    label: 'routine.template.title',
    to: '/routine-template',
  },
};

const RoutineScreen = lazyScreen(
  async () => (await import('@/components/home/routine/RoutineScreen')).RoutineScreen,
);

export default function RoutineRoute() {
  return <RoutineScreen />;
}
