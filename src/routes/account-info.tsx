import { lazyScreen } from '@/components/shell/lazyScreen';

const AccountInfoScreen = lazyScreen(
  async () => (await import('@/components/account/AccountInfoScreen')).AccountInfoScreen,
);

export default function AccountInfoRoute() {
  return <AccountInfoScreen />;
}
