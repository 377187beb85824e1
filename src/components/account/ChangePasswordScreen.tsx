import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export function ChangePasswordScreen() {
  return <PlaceholderScreen title="change_password.description_title" />;
}
