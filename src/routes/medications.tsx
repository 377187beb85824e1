import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'health', title: 'health.titles.medications' };

const MedicationsScreen = lazyScreen(
  async () => (await import('@/components/health/medications/MedicationsScreen')).MedicationsScreen,
);

export default function MedicationsRoute() {
  return <MedicationsScreen />;
}
