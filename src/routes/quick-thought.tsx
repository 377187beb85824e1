import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function QuickThoughtRoute() {
  return <PlaceholderScreen title="home.quick_thought" />;
}
