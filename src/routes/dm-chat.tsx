import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function DMChatRoute() {
  return <PlaceholderScreen title="dm.entry_title" />;
}
