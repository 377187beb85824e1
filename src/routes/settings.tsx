import { lazyScreen } from '@/components/shell/lazyScreen';

const SettingsScreen = lazyScreen(
  async () => (await import('@/components/profile/SettingsScreen')).SettingsScreen,
);

export default function SettingsRoute() {
  return <SettingsScreen />;
}
