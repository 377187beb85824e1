import { lazyScreen } from '@/components/shell/lazyScreen';

const ChangeEmailScreen = lazyScreen(
  async () => (await import('@/components/account/ChangeEmailScreen')).ChangeEmailScreen,
);

export default function ChangeEmailRoute() {
  return <ChangeEmailScreen />;
}
