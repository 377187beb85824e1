import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'habits.archived.title' };

const ArchivedHabitsScreen = lazyScreen(
  async () => (await import('@/components/habits/ArchivedHabitsScreen')).ArchivedHabitsScreen,
);

export default function ArchivedHabitsRoute() {
  return <ArchivedHabitsScreen />;
}
