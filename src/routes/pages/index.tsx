import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function PagesRoute() {
  return <PlaceholderScreen title="pages.title" />;
}
