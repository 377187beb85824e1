import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function RitualsRoute() {
  return <PlaceholderScreen title="rituals.title" />;
}
