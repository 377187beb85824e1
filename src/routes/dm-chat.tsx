/*
 * Shows one direct conversation, described by the address parameters.
 */
import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';

const DMChatScreen = lazyScreen(
  async () => (await import('@/components/messages/direct/DMChatScreen')).DMChatScreen,
);

export default function DMChatRoute() {
  const { isOfficialDM, ...params } = useLocalSearchParams<{
    conversationId?: string;
    otherUserId?: string;
    displayName?: string;
    isOfficialDM?: string;
  }>();
  // Parameters arrive as text, so "false" would count as true without the comparison; the raw
  // isOfficialDM isn't passed on.
  return <DMChatScreen {...params} isOfficial={isOfficialDM === 'true'} />;
}
