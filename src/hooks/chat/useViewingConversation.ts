import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { viewConversation } from '@/services/messages/viewedConversations';

/** Keeps notifications of the conversation away as long as its screen is in front. */
export function useViewingConversation(conversationId: string | null | undefined): void {
  const isFocused = useIsFocused();
  useEffect(
    () => (isFocused && conversationId ? viewConversation(conversationId) : undefined),
    [isFocused, conversationId],
  );
}
