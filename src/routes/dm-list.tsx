/*
 * Shows the list of direct conversations through a lazy import and exports the title for its
 * header.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'dm.list_title' };

const DMListScreen = lazyScreen(
  async () => (await import('@/components/messages/direct/DMListScreen')).DMListScreen,
);

export default function DMListRoute() {
  return <DMListScreen />;
}
