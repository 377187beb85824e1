import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function CycleRoute() {
  return <PlaceholderScreen title="health.titles.cycle" />;
}
