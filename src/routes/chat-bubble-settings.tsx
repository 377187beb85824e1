import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'chat_bubble.title' };

export default function ChatBubbleSettingsRoute() {
  return <PlaceholderScreen title="chat_bubble.title" />;
}
