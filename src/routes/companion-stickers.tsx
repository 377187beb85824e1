import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function CompanionStickersRoute() {
  return <PlaceholderScreen title="companion.stickers.title" />;
}
