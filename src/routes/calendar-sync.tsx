/*
 * Shows the calendar sync screen through a lazy import and exports a header that sets only its
 * title.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'calendar_sync.title' };

const CalendarSyncScreen = lazyScreen(
  async () => (await import('@/components/calendar/sync/CalendarSyncScreen')).CalendarSyncScreen,
);

export default function CalendarSyncRoute() {
  return <CalendarSyncScreen />;
}
