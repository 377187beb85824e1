import { MessageList } from '../plain/MessageList';
import type { ChatMessageListProps } from './types';

/** A conversation's messages, the newest at the foot. */
export function ChatMessageList({
  messages,
  isTyping,
  isStreaming = false,
  bottomInset = 0,
  onLoadMore,
  onScroll,
  onRetryMessage,
  onQuickReply,
}: ChatMessageListProps) {
  return (
    <MessageList
      messages={messages}
      isTyping={isTyping && !isStreaming}
      bottomInset={bottomInset}
      onLoadOlder={onLoadMore}
      onScroll={() => onScroll?.()}
      onRetry={(messageId, content) => onRetryMessage?.(messageId, content)}
      onReply={(text) => onQuickReply?.(text)}
    />
  );
}
