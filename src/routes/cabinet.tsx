import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'navigation.cabinet' };

const CabinetScreen = lazyScreen(
  async () => (await import('@/components/household/cabinet/CabinetScreen')).CabinetScreen,
);

export default function CabinetRoute() {
  return <CabinetScreen />;
}
