import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function AIMemoryHistoryRoute() {
  return <PlaceholderScreen title="ai_memory.tab_chat_history" />;
}
