import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ChatBubbleColorProvider } from '@/components/chat/ChatBubbleColorProvider';
import { ChatMessageList } from '@/components/chat/list';
import { convertMessages } from '@/domain/chat/convertMessage';
import type { ServerChatMessage } from '@/domain/chat/serverMessage';

/** A conversation with the messages that the bench serves beside this page, the newest first. */
export default function ChatPage() {
  const [messages, setMessages] = useState<ReturnType<typeof convertMessages>>([]);
  useEffect(() => {
    void fetch('/messages.json')
      .then((answer): Promise<ServerChatMessage[]> => answer.json())
      .then((stored) => setMessages(convertMessages(stored)));
  }, []);
  return (
    <ChatBubbleColorProvider>
      <View style={{ flex: 1 }}>
        <ChatMessageList
          messages={messages}
          isLoading={messages.length === 0}
          isLoadingMore={false}
          hasMoreMessages={false}
          isTyping={false}
          onLoadMore={nothing}
          onQuickReply={nothing}
          onMessageFeedback={nothing}
        />
      </View>
    </ChatBubbleColorProvider>
  );
}

const nothing = () => {};
