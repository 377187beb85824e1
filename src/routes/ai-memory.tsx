import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function AIMemoryRoute() {
  return <PlaceholderScreen title="ai_memory.title" />;
}
