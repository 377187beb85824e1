import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function CompanionPersonalityRoute() {
  return <PlaceholderScreen title="companion.personality.title" />;
}
