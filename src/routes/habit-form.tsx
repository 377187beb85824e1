import { Redirect, useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'form' };

const HabitFormScreen = lazyScreen(
  async () => (await import('@/components/habits/form/HabitFormScreen')).HabitFormScreen,
);

export default function HabitFormRoute() {
  const params = useLocalSearchParams<{ id?: string; title?: string }>();
  // The record comes along with its id. Who has only that finds it on its page, or hears there that it is gone.
  if (params.id && !params.title) return <Redirect href={`/habit/${params.id}`} />;
  return <HabitFormScreen {...params} />;
}
