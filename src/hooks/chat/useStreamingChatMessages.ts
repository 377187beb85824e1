import { useEffect, useRef, useState } from 'react';
import type { ChatMessageRuntime } from '@/domain/chat/chatMessageRuntime';
import { type ChatSender, createChatSender } from '@/sync/chat/chatSender';

/** What the chat screen sends by. The functions stay the same; what they began goes on without the screen. */
export function useStreamingChatMessages(runtime: ChatMessageRuntime): ChatSender {
  const newest = useRef(runtime);
  useEffect(() => {
    newest.current = runtime;
  });
  const [sender] = useState(() => createChatSender(() => newest.current));
  return sender;
}
