/*
 * Shows the screen for changing the password through a lazy import and exports the title for its
 * header.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'change_password.description_title' };

const ChangePasswordScreen = lazyScreen(
  async () => (await import('@/components/account/ChangePasswordScreen')).ChangePasswordScreen,
);

export default function ChangePasswordRoute() {
  return <ChangePasswordScreen />;
}
