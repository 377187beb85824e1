import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function HabitDetailRoute() {
  return <PlaceholderScreen title="habits.detail.title" />;
}
