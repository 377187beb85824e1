import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function ArchivedHabitsRoute() {
  return <PlaceholderScreen title="habits.archived.title" />;
}
