import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { Task } from '@/domain/tasks/task';
import { getOrCreateTaskConversation } from '@/services/chat/conversationApi';
import { useConversationStore } from '@/store/chat/conversations';
import { currentTaskId } from '@/sync/tasks/serviceIds';

/** The way to the conversation that belongs to a task. */
export function useTaskChat({ id, title }: Pick<Task, 'id' | 'title'>) {
  const { t } = useLocalization();
  const { showError } = useToast();
  const router = useRouter();
  const [isOpening, setIsOpening] = useState(false);

  async function open() {
    setIsOpening(true);
    try {
      const conversation = await getOrCreateTaskConversation(currentTaskId(id));
      const { conversations, addConversation, setCurrentConversationId } = useConversationStore.getState();
      if (!conversations.some((held) => held.id === conversation.id)) {
        addConversation({ ...conversation, task: { id, title } });
      }
      setCurrentConversationId(conversation.id);
      router.push('/(app)/(chat)/chat');
    } catch {
      showError(t('common.error'), t('common.check_network'));
    }
    setIsOpening(false);
  }
  return { isOpening, open };
}
