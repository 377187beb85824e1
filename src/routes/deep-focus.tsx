/*
 * Shows the deep focus screen through a lazy import, with the header look "none" and no title.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'none' };

const DeepFocusScreen = lazyScreen(
  async () => (await import('@/components/focus/deep/DeepFocusScreen')).DeepFocusScreen,
);

export default function DeepFocusRoute() {
  return <DeepFocusScreen />;
}
