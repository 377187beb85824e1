import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function ChangelogRoute() {
  return <PlaceholderScreen title="profile.menu_changelog" />;
}
