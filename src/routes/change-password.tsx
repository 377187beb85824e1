import { lazyScreen } from '@/components/shell/lazyScreen';

const ChangePasswordScreen = lazyScreen(
  async () => (await import('@/components/account/ChangePasswordScreen')).ChangePasswordScreen,
);

export default function ChangePasswordRoute() {
  return <ChangePasswordScreen />;
}
