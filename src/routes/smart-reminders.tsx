import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'smart_reminders.title' };

const SmartRemindersScreen = lazyScreen(
  async () => (await import('@/components/profile/SmartRemindersScreen')).SmartRemindersScreen,
);

export default function SmartRemindersRoute() {
  return <SmartRemindersScreen />;
}
