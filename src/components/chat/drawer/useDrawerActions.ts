import { type Href, router } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { showAlert } from '@/components/ui/dialogs';
import { useToast } from '@/components/ui/toast';
import type { Conversation } from '@/domain/chat/conversation';
import { getConversationTitle, toConversation } from '@/domain/chat/conversationList';
import { impact } from '@/platform/haptics';
import { type ConversationSearchHit, createConversation } from '@/services/chat/conversationApi';
import { REQUEST_ID } from '@/services/http/requestId';
import { useChatStore } from '@/store/chat/chat';
import { useChatJumpTargetStore } from '@/store/chat/chatJumpTarget';
import { useConversationStore } from '@/store/chat/conversations';
import { leaveConversation } from '@/store/chat/discardConversation';
import { removeConversationEverywhere } from '@/sync/chat/conversationOperations';
import { sendOnce } from '@/sync/sendOnce';

export interface DrawerCalls {
  onClose: () => void;
  onConversationSelect: (conversationId: string) => void;
  /** Lists the conversations of that source alone, and nothing of the chat tab's. */
  source?: string;
}

interface Options extends DrawerCalls {
  onRename: (conversation: Conversation) => void;
}

/** What the drawer's rows and buttons do. */
export function useDrawerActions({ source, onClose, onConversationSelect, onRename }: Options) {
  const { t } = useLocalization();
  const { showError } = useToast();

  const open = (id: string) => {
    onConversationSelect(id);
    onClose();
  };
  const handleSelectConversation = ({ id }: Conversation) => {
    const { currentConversationId: left, setCurrentConversationId } = useConversationStore.getState();
    if (!source) {
      setCurrentConversationId(id);
      if (left && left !== id) leaveConversation(left);
    }
    open(id);
  };
  const handleSelectMessageHit = ({ conversation, message }: ConversationSearchHit) => {
    const messageIds = [message.id, message.clientMessageId].filter((id) => !!id) as string[];
    useChatJumpTargetStore.getState().setTarget({ conversationId: conversation.id, messageIds });
    handleSelectConversation(toConversation(conversation, useConversationStore.getState().conversations));
  };

  const createOnService = async () => {
    try {
      // Once the list shows the one whose answer was lost, another is meant.
      const listed = useConversationStore.getState().quillbeamConversations.length;
      const made = await sendOnce('desktop_conversation', { source, listed }, (asked, { headers = {} }) =>
        createConversation(undefined, asked.source, { requestId: headers[REQUEST_ID] }),
      );
      const conversation = {
        ...made,
        messageCount: made.messageCount ?? 0,
        lastMessage: made.lastMessage ?? null,
      };
      useConversationStore.getState().addQuillbeamConversation(conversation);
      open(conversation.id);
    } catch (error) {
      console.log('[ConversationDrawer] Failed to create conversation:', (error as Error)?.message);
      showError(t('errors.api.create_failed'), t('common.check_network'));
    }
  };
  const handleCreateConversation = () => {
    if (source) return void createOnService();
    const { currentConversationId: left, addTempConversation } = useConversationStore.getState();
    const id = addTempConversation();
    useChatStore.getState().initializeEmptyConversation(id);
    if (left) leaveConversation(left);
    open(id);
  };

  const remove = ({ id }: Conversation) => {
    const { currentConversationId, mainConversationId } = useConversationStore.getState();
    removeConversationEverywhere(id);
    if (id !== currentConversationId || !mainConversationId) return;
    useConversationStore.getState().setCurrentConversationId(mainConversationId);
    onConversationSelect(mainConversationId);
  };
  const askToDelete = (conversation: Conversation) => {
    if (conversation.isMain) {
      showAlert(t('chat.conversation.cannot_delete'), t('chat.conversation.main_cannot_delete'));
      return;
    }
    showAlert(t('chat.conversation.delete_title'), t('chat.conversation.delete_confirm'), [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('common.delete'), style: 'destructive', onPress: () => remove(conversation) },
    ]);
  };
  const handleConversationLongPress = (conversation: Conversation) => {
    impact('medium');
    showAlert(getConversationTitle(conversation, t), undefined, [
      { text: t('chat.conversation.rename'), onPress: () => onRename(conversation) },
      { text: t('common.delete'), style: 'destructive', onPress: () => askToDelete(conversation) },
      { text: t('common.cancel'), style: 'cancel' },
    ]);
  };

  const leaveFor = (href: Href) => {
    onClose();
    router.push(href);
  };
  const ways = {
    openJournal: () => leaveFor('/journal'),
    openRituals: () => leaveFor('/rituals'),
    openPages: () => leaveFor('/pages'),
    openSettings: () => leaveFor('/settings'),
    openProject: (id: number) => leaveFor({ pathname: '/project/[id]', params: { id: String(id) } }),
    createProject: () => leaveFor('/project-form'),
  };
  return {
    handleSelectConversation,
    handleSelectMessageHit,
    handleCreateConversation,
    ...(!source && { handleConversationLongPress, ways }),
  };
}
