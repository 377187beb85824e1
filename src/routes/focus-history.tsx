/*
 * Shows the focus history through a lazy import; the header button of the data insights route
 * leads here.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'focus.tab_history' };

const FocusHistoryScreen = lazyScreen(
  async () => (await import('@/components/focus/history/FocusHistoryScreen')).FocusHistoryScreen,
);

export default function FocusHistoryRoute() {
  return <FocusHistoryScreen />;
}
