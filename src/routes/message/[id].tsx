import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';

const MessageDetailScreen = lazyScreen(
  async () => (await import('@/components/messages/detail/MessageDetailScreen')).MessageDetailScreen,
);

export default function MessageDetailRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <MessageDetailScreen id={id} />;
}
