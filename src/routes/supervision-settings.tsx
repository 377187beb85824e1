import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function SupervisionSettingsRoute() {
  return <PlaceholderScreen title="supervision.title" />;
}
