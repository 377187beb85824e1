import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useKeyedList } from '@/components/ui/list';
import { SPACE } from '@/components/ui/theme';
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { MessageBubble } from './MessageBubble';

interface Props {
  /** The newest first. */
  messages: readonly ChatMessageRecord[];
  isTyping: boolean;
  /** How much the composer covers. */
  bottomInset: number;
  onLoadOlder: () => void;
  onScroll: () => void;
  onRetry: (messageId: string, content: string) => void;
  onReply: (text: string) => void;
}

/** The messages as plain bubbles, the newest at the foot. */
export function MessageList({ messages, isTyping, bottomInset, onLoadOlder, onScroll, ...actions }: Props) {
  const oldestFirst = [...messages].reverse();
  const list = useKeyedList([...oldestFirst, ...(isTyping ? [THINKING] : []), FOOT], keyOf);
  const newestId = messages[0]?.id;
  return (
    <FlashList
      {...list}
      renderItem={({ item }: { item: ChatMessageRecord }) =>
        item === FOOT ? (
          <View style={{ height: bottomInset + SPACE.m }} />
        ) : (
          <MessageBubble message={item} isNewest={item.id === newestId} {...actions} />
        )
      }
      getItemType={({ isUser }) => (isUser ? 'user' : 'assistant')}
      maintainVisibleContentPosition={FROM_THE_FOOT}
      onStartReached={onLoadOlder}
      onScrollBeginDrag={onScroll}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      contentContainerStyle={styles.list}
    />
  );
}

/** Stays the same when the service gives a message its id. */
const keyOf = ({ clientMessageId, id }: ChatMessageRecord) => clientMessageId ?? id;

const THINKING: ChatMessageRecord = {
  id: 'thinking',
  content: '',
  isUser: false,
  timestamp: new Date(0),
  _isStreaming: true,
};

/** The room that the composer covers. As a row it counts as content, which the list keeps at its foot. */
const FOOT: ChatMessageRecord = { id: 'foot', content: '', isUser: false, timestamp: new Date(0) };

const FROM_THE_FOOT = {
  startRenderingFromBottom: true,
  autoscrollToBottomThreshold: 0.2,
  animateAutoScrollToBottom: false,
};

const styles = StyleSheet.create({ list: { paddingHorizontal: SPACE.m, paddingTop: SPACE.m } });
