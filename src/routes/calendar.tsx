/*
 * Shows the calendar through a lazy import, with components of its own for both the title and the
 * right side of the header.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';
import { ScreensButtons, ScreensTitle } from '@/components/ui/header';

export const header: RouteHeader = { title: 'calendar.title', Title: ScreensTitle, Right: ScreensButtons };

const CalendarScreen = lazyScreen(
  async () => (await import('@/components/calendar/CalendarScreen')).CalendarScreen,
);

export default function CalendarRoute() {
  return <CalendarScreen />;
}
