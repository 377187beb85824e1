import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { ChatMessageRuntime } from '@/domain/chat/chatMessageRuntime';
import { useAuthStore } from '@/store/auth';
import { useConversationStore } from '@/store/conversations';
import { useLinkedTaskContext } from './useLinkedTaskContext';
import { useSmartPolling } from './useSmartPolling';

export type ChatRuntimeOptions = Pick<
  ChatMessageRuntime,
  'currentUserAvatarUrl' | 'currentUsername' | 'onActionComplete' | 'conversationId'
> & { dayStartMinute?: number };

/** What the sends of one chat screen share. */
export function useChatMessageRuntime(options: ChatRuntimeOptions): ChatMessageRuntime {
  const { conversationId, dayStartMinute = 0 } = options;
  const { t, locale } = useLocalization();
  const { showError } = useToast();
  const user = useAuthStore((state) => state.user);
  const mainConversationId = useConversationStore((state) => state.mainConversationId);
  return {
    ...useSmartPolling(),
    ...options,
    dayStartMinute,
    isMainConversation: !conversationId || conversationId === mainConversationId,
    user,
    locale,
    t,
    showError,
    linkedTaskContext: useLinkedTaskContext(conversationId),
  };
}
