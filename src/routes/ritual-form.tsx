import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function RitualFormRoute() {
  return <PlaceholderScreen title="rituals.title" />;
}
