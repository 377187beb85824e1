/*
 * Shows the chat screen, whose module is imported through lazyScreen's loader.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';

const ChatScreen = lazyScreen(async () => (await import('@/components/chat/ChatScreen')).ChatScreen);

export default function ChatRoute() {
  return <ChatScreen />;
}
