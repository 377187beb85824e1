import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function ChatBubbleSettingsRoute() {
  return <PlaceholderScreen title="chat_bubble.title" />;
}
