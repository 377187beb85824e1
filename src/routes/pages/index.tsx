import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'pages.title' };

const PagesScreen = lazyScreen(
  async () => (await import('@/components/goals/pages/PagesScreen')).PagesScreen,
);

export default function PagesRoute() {
  return <PagesScreen />;
}
