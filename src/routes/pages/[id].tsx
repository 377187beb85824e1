import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function PageRoute() {
  return <PlaceholderScreen title="pages.title" />;
}
