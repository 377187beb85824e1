import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'messages.title' };

export default function MessagesRoute() {
  return <PlaceholderScreen title="messages.title" />;
}
