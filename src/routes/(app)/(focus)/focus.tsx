import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function FocusRoute() {
  return <PlaceholderScreen title="navigation.focus" />;
}
