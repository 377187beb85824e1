import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function GoalFormRoute() {
  return <PlaceholderScreen title="goals.form_title_new" />;
}
