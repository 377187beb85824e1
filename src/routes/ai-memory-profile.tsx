import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function AIMemoryProfileRoute() {
  return <PlaceholderScreen title="ai_memory.tab_profile" />;
}
