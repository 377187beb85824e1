/*
 * Shows the day start setting through a lazy import, under a titled header marked needsNobody.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'day_start.title', needsNobody: true };

const DayStartScreen = lazyScreen(
  async () => (await import('@/components/profile/DayStartScreen')).DayStartScreen,
);

export default function DayStartRoute() {
  return <DayStartScreen />;
}
