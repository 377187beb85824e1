/*
 * Shows the screen for changing the email address through a lazy import and exports the title for
 * its header.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'profile.account_info.change_email' };

const ChangeEmailScreen = lazyScreen(
  async () => (await import('@/components/account/ChangeEmailScreen')).ChangeEmailScreen,
);

export default function ChangeEmailRoute() {
  return <ChangeEmailScreen />;
}
