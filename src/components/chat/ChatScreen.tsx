import { useRef } from 'react';
import { StatusPanel } from '@/components/home/statusPanel';
import { isTempConversationId } from '@/domain/chat/conversation';
import { useChatRouteActions } from '@/hooks/chat/useChatRouteActions';
import { useGreetingMessage } from '@/hooks/chat/useGreetingMessage';
import { useLastingConversationKey } from '@/hooks/chat/useLastingConversationKey';
import { useMainConversationPreload } from '@/hooks/chat/useMainConversationPreload';
import { useOpenConversation } from '@/hooks/chat/useOpenConversation';
import { useQuickThoughtsRead } from '@/hooks/chat/useQuickThoughtsRead';
import type { ChatContainerHandle } from '@/services/chat/screenTypes';
import { useConversationStore } from '@/store/chat/conversations';
import { WhatsNewPrompt } from '../messages/changelog/WhatsNewPrompt';
import { ChatContainer } from './ChatContainer';
import { openTask } from './openTask';

export { DrawerButton } from './drawer';
export { ChatHeaderActions } from './header/ChatHeaderActions';
export { ChatHeaderTitle } from './header/ChatHeaderTitle';

/** The chat tab: one conversation at a time, at first the main one. */
export function ChatScreen() {
  const container = useRef<ChatContainerHandle>(null);
  const conversationId = useOpenConversation();
  const { key, isSwitch } = useLastingConversationKey(conversationId);
  const isMain = useConversationStore(({ mainConversationId }) => mainConversationId === conversationId);
  // It opens there once it knows which one that is.
  const isMainSoon = isMain || !conversationId;
  const isPrivate = useConversationStore(({ conversations }) =>
    conversations.some(({ id, isTemporary }) => id === conversationId && isTemporary),
  );
  const { hasFailed, reload } = useMainConversationPreload();
  const greeting = useGreetingMessage();
  useChatRouteActions(container);
  useQuickThoughtsRead(isMain);
  return (
    <>
      <ChatContainer
        key={key}
        ref={container}
        fadesIn={isSwitch}
        conversationId={conversationId}
        initialMessages={isMain ? greeting : undefined}
        isMainConversation={isMainSoon}
        showNewChatGreeting={!!conversationId && isTempConversationId(conversationId)}
        isPrivacyConversation={isPrivate}
        acceptPendingQuote
        onTaskPress={openTask}
        onFind={hasFailed && !conversationId ? reload : undefined}
      />
      <StatusPanel isMainConversation={isMainSoon} />
      <WhatsNewPrompt />
    </>
  );
}
