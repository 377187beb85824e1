import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function HabitFormRoute() {
  return <PlaceholderScreen title="habit_form.title_new" />;
}
