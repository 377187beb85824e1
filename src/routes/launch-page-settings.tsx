import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function LaunchPageSettingsRoute() {
  return <PlaceholderScreen title="launchPage.title" />;
}
