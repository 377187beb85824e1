import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function RoutineTemplateRoute() {
  return <PlaceholderScreen title="routine.template.title" />;
}
