import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { ChatMessageRuntime } from '@/domain/chat/chatMessageRuntime';
import type { LinkedTaskContext } from '@/domain/chat/chatTurn';
import type { Task } from '@/domain/tasks/task';
import { useAuthStore } from '@/store/account/auth';
import { useConversationStore } from '@/store/chat/conversations';
import { useSmartPolling } from './useSmartPolling';

export type ChatRuntimeOptions = Pick<
  ChatMessageRuntime,
  'currentUserAvatarUrl' | 'currentUsername' | 'onActionComplete' | 'conversationId' | 'source'
> & {
  dayStartMinute?: number;
  /** The task that the conversation belongs to. */
  linkedTask?: Task;
};

/** What the sends of one chat screen share. */
export function useChatMessageRuntime(options: ChatRuntimeOptions): ChatMessageRuntime {
  const { conversationId, dayStartMinute = 0, linkedTask, ...shown } = options;
  const { t, locale } = useLocalization();
  const { showError } = useToast();
  const user = useAuthStore((state) => state.user);
  const mainConversationId = useConversationStore((state) => state.mainConversationId);
  return {
    ...useSmartPolling(),
    ...shown,
    conversationId,
    dayStartMinute,
    isMainConversation: !conversationId || conversationId === mainConversationId,
    user,
    locale,
    t,
    showError,
    linkedTaskContext: linkedTask && contextOf(linkedTask),
  };
}

const contextOf = (task: Task): LinkedTaskContext => {
  const { id: taskId, title, description, status, priority, dueAt, subtasks = [] } = task;
  return {
    taskId,
    title,
    description,
    status,
    priority,
    dueAt,
    subtasks: subtasks.map((step) => ({ id: step.id, title: step.title, status: step.status })),
  };
};
