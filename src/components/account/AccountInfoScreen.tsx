import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export function AccountInfoScreen() {
  return <PlaceholderScreen title="profile.account_info.title" />;
}
