/*
 * Shows the chat bubble settings through a lazy import, under a titled header that carries the
 * needsNobody mark.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'chat_bubble.title', needsNobody: true };

const ChatBubbleSettingsScreen = lazyScreen(
  async () => (await import('@/components/profile/ChatBubbleSettingsScreen')).ChatBubbleSettingsScreen,
);

export default function ChatBubbleSettingsRoute() {
  return <ChatBubbleSettingsScreen />;
}
