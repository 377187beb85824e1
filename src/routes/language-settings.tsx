import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'profile.menu_language', needsNobody: true };

const LanguageSettingsScreen = lazyScreen(
  async () => (await import('@/components/profile/LanguageSettingsScreen')).LanguageSettingsScreen,
);

export default function LanguageSettingsRoute() {
  return <LanguageSettingsScreen />;
}
