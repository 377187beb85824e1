import { useFlashListContext } from '@shopify/flash-list';
import { createContext, useContext, useLayoutEffect } from 'react';
import type { ChatListRow } from '@/services/chat/screenTypes';
import { type RendererOptions, useChatMessageRowRenderer } from './useChatMessageRowRenderer';

/** What the rows of a chat are drawn by: its messages, and what can be done with them. */
export const ChatRowsContext = createContext<RendererOptions>({
  messageLookup: { get: () => undefined },
  onOpenCall: () => {},
});

/** One row of a chat. It takes its message by itself, so that one which grows leaves the list and the other rows alone. */
export function ChatRow({ row }: { row: ChatListRow }) {
  const drawnBy = useContext(ChatRowsContext);
  const renderRow = useChatMessageRowRenderer(drawnBy);
  const message = row.type === 'message' ? drawnBy.messageLookup.get(row.messageKey) : undefined;
  useRoomFor(message?._isStreaming ? message.content : '');
  return renderRow(row);
}

/** The list makes room for a text that grows at once; by itself it would notice a frame later. */
function useRoomFor(growingText: string): void {
  const list = useFlashListContext();
  useLayoutEffect(() => {
    if (growingText) list?.layout();
  }, [growingText, list]);
}
