import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function TimezoneSettingsRoute() {
  return <PlaceholderScreen title="profile.menu_timezone" />;
}
