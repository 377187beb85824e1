import { FeedbackButton, MessagesTitle } from '@/components/messages/hub/MessagesHeader';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = {
  title: 'messages.title',
  Title: MessagesTitle,
  Right: FeedbackButton,
};

const MessagesScreen = lazyScreen(
  async () => (await import('@/components/messages/hub/MessagesScreen')).MessagesScreen,
);

export default function MessagesRoute() {
  return <MessagesScreen />;
}
