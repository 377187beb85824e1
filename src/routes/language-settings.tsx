import { lazyScreen } from '@/components/shell/lazyScreen';

const LanguageSettingsScreen = lazyScreen(
  async () => (await import('@/components/profile/LanguageSettingsScreen')).LanguageSettingsScreen,
);

export default function LanguageSettingsRoute() {
  return <LanguageSettingsScreen />;
}
