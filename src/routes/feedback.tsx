/*
 * Shows the feedback screen under a header look of its own.
 */
import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'own' };

const FeedbackScreen = lazyScreen(
  async () => (await import('@/components/messages/feedback/FeedbackScreen')).FeedbackScreen,
);

export default function FeedbackRoute() {
  // Both parameters are optional, so the screen can also open without a message to refer to.
  return <FeedbackScreen {...useLocalSearchParams<{ messageId?: string; messageContent?: string }>()} />;
}
