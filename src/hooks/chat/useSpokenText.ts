import { type Dispatch, type SetStateAction, useCallback, useEffect, useRef, useState } from 'react';
import { signedInUserId } from '@/store/account/auth';
import { getChatDraft, useChatDraftStore } from '@/store/chat/chatDrafts';
import { resolveConversationAlias } from '@/store/chat/conversationIds';

type SetText = Dispatch<SetStateAction<string>>;

/**
 * Sets the text of a composer to what was spoken into it. That takes its time: when another conversation is open by
 * then, it goes into the draft of its own. Without a key nothing is kept.
 */
export function useSpokenText(draftKey: string | undefined, setMessage: SetText): SetText {
  const shown = useRef<string | undefined>(undefined);
  const [speaker] = useState(signedInUserId);
  useEffect(() => {
    shown.current = draftKey;
    return () => {
      shown.current = undefined;
    };
  }, [draftKey]);
  return useCallback(
    (change) => {
      const key = draftKey && resolveConversationAlias(draftKey);
      if (!key || key === shown.current) return setMessage(change);
      if (signedInUserId() !== speaker) return;
      const text = typeof change === 'function' ? change(getChatDraft(key)) : change;
      useChatDraftStore.getState().setDraft(key, text);
    },
    [draftKey, setMessage, speaker],
  );
}
