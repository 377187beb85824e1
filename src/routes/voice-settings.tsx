import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function VoiceSettingsRoute() {
  return <PlaceholderScreen title="voice_settings.title" />;
}
