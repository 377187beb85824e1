import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function FocusSettingsRoute() {
  return <PlaceholderScreen title="focus.settings.title" />;
}
