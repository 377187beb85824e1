import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function GoalDetailRoute() {
  return <PlaceholderScreen title="goals.title" />;
}
