import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';
import { ScreensButtons, TitleBesideTwo } from '@/components/ui/header';

export const header: RouteHeader = { title: 'habits.title', Title: TitleBesideTwo, Right: ScreensButtons };

const HabitsScreen = lazyScreen(async () => (await import('@/components/habits/HabitsScreen')).HabitsScreen);

export default function HabitsRoute() {
  return <HabitsScreen />;
}
