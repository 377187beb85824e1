import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function HabitsRoute() {
  return <PlaceholderScreen title="navigation.habits" />;
}
