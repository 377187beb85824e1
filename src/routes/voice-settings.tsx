import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'voice_settings.title', needsNobody: true };

const VoiceSettingsScreen = lazyScreen(
  async () => (await import('@/components/voice/VoiceSettingsScreen')).VoiceSettingsScreen,
);

export default function VoiceSettingsRoute() {
  const { returnTo } = useLocalSearchParams<{ returnTo?: string }>();
  return <VoiceSettingsScreen returnTo={returnTo} />;
}
