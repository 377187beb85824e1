import { type Dispatch, type SetStateAction, useEffect, useEffectEvent } from 'react';
import { isTempConversationId } from '@/domain/chat/conversation';
import { useComposerAttachmentStore } from '@/store/chat/composerAttachments';

/** Takes the text of a conversation along when the service names it, though its screen may be built anew for that. */
export function useTextStash(
  conversationKey: string | undefined,
  message: string,
  setMessage: Dispatch<SetStateAction<string>>,
): void {
  const leave = useEffectEvent((key: string) => {
    if (isTempConversationId(key) && message.trim()) {
      useComposerAttachmentStore.getState().stashText(key, message);
    }
  });
  useEffect(() => {
    if (!conversationKey) return;
    const stashed = useComposerAttachmentStore.getState().takeStashedText(conversationKey);
    if (stashed) setMessage((text) => text || stashed);
    return () => leave(conversationKey);
  }, [conversationKey, setMessage]);
}
