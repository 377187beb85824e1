import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function RoutineRoute() {
  return <PlaceholderScreen title="navigation.routine" />;
}
