import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function RitualPresetRoute() {
  return <PlaceholderScreen title="rituals.title" />;
}
