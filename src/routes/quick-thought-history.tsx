import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function QuickThoughtHistoryRoute() {
  return <PlaceholderScreen title="home.quick_thought" />;
}
