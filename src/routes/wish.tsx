import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function WishRoute() {
  return <PlaceholderScreen title="profile.wish.title" />;
}
