import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'own', title: 'voice_settings.title' };

export default function VoiceSettingsRoute() {
  return <PlaceholderScreen title="voice_settings.title" />;
}
