import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'routine.template.title' };

const RoutineTemplateScreen = lazyScreen(
  async () => (await import('@/components/home/routine/RoutineTemplateScreen')).RoutineTemplateScreen,
);

export default function RoutineTemplateRoute() {
  return <RoutineTemplateScreen />;
}
