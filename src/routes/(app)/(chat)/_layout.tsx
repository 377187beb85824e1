import { TabStack } from '@/components/shell/tabs/TabStack';

export default function ChatStackRoute() {
  return <TabStack screen="chat" />;
}
