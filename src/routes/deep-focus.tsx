import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'none' };

export default function DeepFocusRoute() {
  return <PlaceholderScreen title="whats_next.deep_focus_title" />;
}
