import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function FocusHistoryRoute() {
  return <PlaceholderScreen title="focus.history.title" />;
}
