import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function FeedbackRoute() {
  return <PlaceholderScreen title="chat.feedback" />;
}
