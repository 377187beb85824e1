import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function CompanionSetupRoute() {
  return <PlaceholderScreen title="companion.title" />;
}
