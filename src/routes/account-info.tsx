/*
 * Shows the account info screen through a lazy import and exports a header that sets nothing but
 * the title.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'profile.account_info.title' };

const AccountInfoScreen = lazyScreen(
  async () => (await import('@/components/account/AccountInfoScreen')).AccountInfoScreen,
);

export default function AccountInfoRoute() {
  return <AccountInfoScreen />;
}
