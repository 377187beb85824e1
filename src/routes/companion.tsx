import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function CompanionRoute() {
  return <PlaceholderScreen title="companion.title" />;
}
