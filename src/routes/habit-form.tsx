import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'form' };

export default function HabitFormRoute() {
  return <PlaceholderScreen title="habit_form.title_new" />;
}
