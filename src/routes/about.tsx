import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function AboutRoute() {
  return <PlaceholderScreen title="about.title" />;
}
