import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function TaskFormRoute() {
  return <PlaceholderScreen title="task_form.title_new" />;
}
