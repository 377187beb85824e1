/*
 * Shows the focus settings through a lazy import.
 */
import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'focus.settings.title' };

const FocusSettingsScreen = lazyScreen(
  async () => (await import('@/components/focus/settings/FocusSettingsScreen')).FocusSettingsScreen,
);

export default function FocusSettingsRoute() {
  // Passes on the optional returnTo as plain text; the route itself neither checks it nor
  // navigates by it.
  return <FocusSettingsScreen {...useLocalSearchParams<{ returnTo?: string }>()} />;
}
