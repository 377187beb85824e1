import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'navigation.goals' };

export default function GoalsRoute() {
  return <PlaceholderScreen title="navigation.goals" />;
}
