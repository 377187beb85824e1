/*
 * Renders the chat tab's stack by passing TabStack its screen name.
 */
import { TabStack } from '@/components/shell/tabs/TabStack';

export default function ChatStackLayout() {
  return <TabStack screen="chat" />;
}
