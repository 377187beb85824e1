/*
 * Shows the cycle screen through a lazy import, under a header with the health look, a title and
 * ScreensButtons on the right.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';
import { ScreensButtons } from '@/components/ui/header';

export const header: RouteHeader = { look: 'health', title: 'health.titles.cycle', Right: ScreensButtons };

const CycleScreen = lazyScreen(
  async () => (await import('@/components/health/cycle/CycleScreen')).CycleScreen,
);

export default function CycleRoute() {
  return <CycleScreen />;
}
