import { useEffect, useState } from 'react';
import type { QuotedMessage } from '@/domain/chat/chatMetadata';
import { useChatPendingQuoteStore } from '@/store/chat/chatPendingQuote';

/** The message that the next one quotes; with `accepts` also one that was chosen on another screen. */
export function useQuotedMessage(accepts: boolean) {
  const [quotedMessage, setQuotedMessage] = useState<QuotedMessage | null>(null);
  const pending = useChatPendingQuoteStore(({ quote }) => (accepts ? quote : null));
  useEffect(() => {
    if (!pending) return;
    setQuotedMessage(pending);
    useChatPendingQuoteStore.getState().clear();
  }, [pending]);
  return [quotedMessage, setQuotedMessage] as const;
}
