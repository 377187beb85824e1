import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { AboveKeyboard } from '@/components/ui/screen';
import { getChatBackground, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import type { ChatSendOptions } from '@/domain/chat/chatTurn';
import { useChatActions } from '@/hooks/chat/useChatActions';
import { useChatHistory } from '@/hooks/chat/useChatHistory';
import { useChatMessages } from '@/hooks/chat/useChatMessages';
import { useViewingConversation } from '@/hooks/chat/useViewingConversation';
import type { ChatContainerHandle } from '@/services/chat/screenTypes';
import { uploadChatImages } from '@/services/chat/uploadChatImages';
import { useAuthStore } from '@/store/auth';
import { useDayStartMinute } from '@/store/settings';
import { ChatFloatingInputArea, ChatInput, useFloatingInputHeight } from './composer';
import { MessageList } from './plain/MessageList';
import { MessagesInstead } from './plain/MessagesInstead';

interface Props {
  ref?: Ref<ChatContainerHandle>;
  conversationId?: string;
  /** Tries again to find out which conversation to show; given when that has failed. */
  onFind?: () => void;
}

/** One conversation: its messages, and the composer over them. */
export function ChatContainer({ ref, conversationId, onFind }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { showWarning } = useToast();
  const user = useAuthStore((state) => state.user);
  const dayStartMinute = useDayStartMinute();
  const composer = useFloatingInputHeight();
  const { handleActionToast } = useChatActions();
  const shown = {
    conversationId,
    currentUserAvatarUrl: user?.avatarUrl ?? undefined,
    currentUsername: user?.nickname ?? undefined,
  };
  const history = useChatHistory(shown);
  const chat = useChatMessages({ ...shown, dayStartMinute, onActionComplete: handleActionToast });
  useViewingConversation(conversationId);

  const { handleSendStreamingMessage, addSystemMessage, addUserMessage } = chat;
  useImperativeHandle(ref, () => ({
    conversationId,
    sendMessage: (text, options) => void handleSendStreamingMessage(text, options),
    startChat: async (text) => handleSendStreamingMessage(text),
    summarizeAndPraise: () => void handleSendStreamingMessage(t('chat.focus_default_praise')),
    addSystemMessage,
    addUserMessage,
  }));

  const send = (text: string, options?: ChatSendOptions) => {
    if (handleSendStreamingMessage(text, options)) return true;
    showWarning(t('common.check_network'));
    return false;
  };

  const background = getChatBackground(currentTheme === 'dark', colors.background);
  const isLoading = !conversationId || history.isLoading;
  return (
    <View style={[styles.page, { backgroundColor: background }]}>
      <AboveKeyboard>
        {history.messages.length === 0 ? (
          <MessagesInstead
            state={onFind || history.hasFailed ? 'failed' : isLoading ? 'loading' : 'empty'}
            bottomInset={composer.height}
            onRetry={onFind ?? history.reload}
          />
        ) : (
          <MessageList
            messages={history.messages}
            isTyping={chat.isTyping}
            bottomInset={composer.height}
            onLoadOlder={history.handleLoadMore}
            onScroll={chat.onUserActivity}
            onRetry={chat.handleRetryMessage}
            onReply={send}
          />
        )}
        <ChatFloatingInputArea backgroundColor={background} onLayout={composer.onLayout}>
          <ChatInput
            onSend={send}
            conversationKey={conversationId}
            persistDraft
            onUploadImages={uploadChatImages}
          />
        </ChatFloatingInputArea>
      </AboveKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
