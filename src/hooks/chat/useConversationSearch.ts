import { useEffect, useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { clock } from '@/platform/clock';
import { markChatContractSupported } from '@/services/chat/chatContract';
import { type ConversationSearchResult, searchConversations } from '@/services/chat/conversationApi';
import { isClosedConversation } from '@/store/chat/conversationIds';
import { useConversationStore } from '@/store/chat/conversations';

const PAUSE_MS = 300;
const LEAST_LETTERS = 2;
const MOST_HITS = 20;

type Found = Pick<ConversationSearchResult, 'results' | 'titleMatches'>;
const NOTHING: Found = { results: [], titleMatches: [] };

/** What the service finds in all chats for these words, once the user pauses; `isOn` false asks it nothing. */
export function useConversationSearch(text: string, isOn: boolean) {
  const words = text.trim();
  const asked = isOn && words.length >= LEAST_LETTERS ? words : null;
  const [answer, setAnswer] = useState<{ to: string; found: Found; hasFailed: boolean } | null>(null);
  const known = answer?.to === asked ? answer : null;
  const { results, titleMatches } = known?.found ?? NOTHING;

  useEffect(() => {
    setAnswer(null);
    if (asked === null) return;
    const request = new AbortController();
    const timer = clock.setTimeout(async () => {
      const { signal } = request;
      try {
        const found = await searchConversations(asked, { limit: MOST_HITS, signal });
        if (signal.aborted) return;
        markChatContractSupported();
        setAnswer({ to: asked, found, hasFailed: false });
      } catch {
        if (!signal.aborted) setAnswer({ to: asked, found: NOTHING, hasFailed: true });
      }
    }, PAUSE_MS);
    return () => {
      clock.clearTimeout(timer);
      request.abort();
    };
  }, [asked]);

  // What is deleted meanwhile goes from here, too.
  const messageHits = useConversationStore(
    useShallow(() => results.filter(({ conversation }) => !isClosedConversation(conversation.id))),
  );
  const matchingTitles = useConversationStore(
    useShallow(() => titleMatches.filter(({ id }) => !isClosedConversation(id))),
  );
  return {
    messageHits,
    titleMatches: matchingTitles,
    isSearching: asked !== null && !known,
    hasFailed: !!known?.hasFailed,
  };
}
