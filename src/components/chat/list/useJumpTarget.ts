import { type RefObject, useEffect } from 'react';
import { clock } from '@/platform/clock';
import type { ChatListRow } from '@/services/chat/screenTypes';
import { CHAT_JUMP_TARGET_TTL_MS, useChatJumpTargetStore } from '@/store/chat/chatJumpTarget';
import { resolveConversationAlias } from '@/store/chat/conversationIds';
import type { ChatScroller } from './types';
import type { MessageLookup } from './useChatRows';

/** Until then a list that has just opened stands still. */
const BEFORE_JUMP_MS = 350;

interface Options {
  conversationId?: string;
  rows: readonly ChatListRow[];
  messageLookup: MessageLookup;
  scroller: RefObject<ChatScroller | null>;
}

/** Scrolls to the message that another screen has asked for, as soon as it is there. */
export function useJumpTarget({ conversationId, rows, messageLookup, scroller }: Options): void {
  const target = useChatJumpTargetStore((state) => state.target);
  const isMeant =
    !!target && !!conversationId && resolveConversationAlias(conversationId) === target.conversationId;
  const row = isMeant
    ? rows.find((candidate) => {
        const message = candidate.type === 'message' && messageLookup.get(candidate.messageKey);
        return (
          message && [message.id, message.clientMessageId].some((id) => id && target.messageIds.includes(id))
        );
      })
    : undefined;

  useEffect(() => {
    if (!isMeant) return;
    const timeLeft = target.requestedAt + CHAT_JUMP_TARGET_TTL_MS - clock.now();
    const isFound = row && timeLeft > 0;
    const end = () => {
      const { target: current, clear } = useChatJumpTargetStore.getState();
      if (current !== target) return;
      clear();
      if (isFound) scroller.current?.scrollToRow(row);
    };
    const timer = clock.setTimeout(end, isFound ? BEFORE_JUMP_MS : Math.max(0, timeLeft));
    return () => clock.clearTimeout(timer);
  }, [isMeant, target, row, scroller]);
}
