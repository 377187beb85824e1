import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function GoalsRoute() {
  return <PlaceholderScreen title="navigation.goals" />;
}
