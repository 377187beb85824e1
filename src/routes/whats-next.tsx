import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function WhatsNextRoute() {
  return <PlaceholderScreen title="home.whats_next" />;
}
