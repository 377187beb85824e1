import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'habits.title' };

const HabitsScreen = lazyScreen(async () => (await import('@/components/habits/HabitsScreen')).HabitsScreen);

export default function HabitsRoute() {
  return <HabitsScreen />;
}
