import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'messages.title' };

const MessagesScreen = lazyScreen(
  async () => (await import('@/components/messages/hub/MessagesScreen')).MessagesScreen,
);

export default function MessagesRoute() {
  return <MessagesScreen />;
}
