import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function JournalRoute() {
  return <PlaceholderScreen title="journal.title" />;
}
