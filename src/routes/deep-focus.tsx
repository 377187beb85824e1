import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function DeepFocusRoute() {
  return <PlaceholderScreen title="whats_next.deep_focus_title" />;
}
