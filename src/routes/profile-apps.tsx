import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function ProfileAppsRoute() {
  return <PlaceholderScreen title="profile.apps.title" />;
}
