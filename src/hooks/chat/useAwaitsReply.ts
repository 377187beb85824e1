import { useSyncExternalStore } from 'react';
import { awaitsReply, LONGEST_TURN_MS } from '@/domain/chat/awaitsReply';
import { messageTime } from '@/domain/chat/chatMessage';
import { clock } from '@/platform/clock';
import { useChatStore } from '@/store/chat/chat';
import { cacheOf } from '@/store/chat/chatState';

/** Whether the newest message is one that the assistant is about to answer, whoever has sent it and when. */
export function useAwaitsReply(conversationId: string | null | undefined): boolean {
  const newest = useChatStore((state) => cacheOf(state, conversationId).messages[0]);
  const over = newest ? messageTime(newest) + LONGEST_TURN_MS : 0;
  return useSyncExternalStore(
    (wake) => {
      const rest = over - clock.now();
      const timer = rest > 0 ? clock.setTimeout(wake, rest) : null;
      return () => clock.clearTimeout(timer);
    },
    () => !!newest && awaitsReply(newest, clock.now()),
  );
}
