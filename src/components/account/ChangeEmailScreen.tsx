import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export function ChangeEmailScreen() {
  return <PlaceholderScreen title="profile.account_info.change_email" />;
}
