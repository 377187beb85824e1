import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function AIMemoryMemoriesRoute() {
  return <PlaceholderScreen title="ai_memory.tab_memory" />;
}
