import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function DMListRoute() {
  return <PlaceholderScreen title="dm.list_title" />;
}
