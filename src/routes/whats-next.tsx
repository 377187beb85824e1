import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function WhatsNextRoute() {
  return <PlaceholderScreen title="whats_next.generating_title" />;
}
