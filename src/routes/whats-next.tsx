import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'none' };

const WhatsNextScreen = lazyScreen(
  async () => (await import('@/components/home/whatsNext/WhatsNextScreen')).WhatsNextScreen,
);

export default function WhatsNextRoute() {
  const { from } = useLocalSearchParams<{ from?: string }>();
  return <WhatsNextScreen from={from} />;
}
