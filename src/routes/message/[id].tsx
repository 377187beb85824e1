import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function MessageDetailRoute() {
  return <PlaceholderScreen title="messages.title" />;
}
