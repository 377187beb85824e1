import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function AIMemoryFieldRoute() {
  return <PlaceholderScreen title="ai_memory.tab_profile" />;
}
