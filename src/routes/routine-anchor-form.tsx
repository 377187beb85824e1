import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function RoutineAnchorFormRoute() {
  return <PlaceholderScreen title="routine.title" />;
}
