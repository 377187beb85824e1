/*
 * Shows the cabinet screen through a lazy import; ScreensButtons is imported statically because
 * the header settings refer to it directly.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';
import { ScreensButtons } from '@/components/ui/header';

export const header: RouteHeader = { title: 'navigation.cabinet', Right: ScreensButtons };

const CabinetScreen = lazyScreen(
  async () => (await import('@/components/household/cabinet/CabinetScreen')).CabinetScreen,
);

export default function CabinetRoute() {
  return <CabinetScreen />;
}
