import { router } from 'expo-router';
import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { DropdownMenu, Header } from '@/components/ui/header';
import { useToast } from '@/components/ui/toast';
import { isTempConversationId } from '@/domain/chat/conversation';
import { useConversationStore } from '@/store/chat/conversations';
import {
  findTitle,
  removeConversationEverywhere,
  renameConversation,
} from '@/sync/chat/conversationOperations';
import { RenameConversationDialog } from '../RenameConversationDialog';
import { PrivacyButton } from './PrivacyButton';

/** What can be done with the open conversation. */
export function ChatHeaderActions() {
  const open = useConversationStore(({ conversations, currentConversationId }) =>
    conversations.find(({ id }) => id === currentConversationId),
  );
  const isMain = useConversationStore(
    ({ mainConversationId }) => open?.isMain || open?.id === mainConversationId,
  );
  if (isMain) return <MemoryButton />;
  if (!open) return null;
  if (open.isTemporary || isTempConversationId(open.id)) return <PrivacyButton conversation={open} />;
  return <ConversationMenu id={open.id} title={open.title ?? ''} />;
}

function MemoryButton() {
  const { t } = useLocalization();
  return (
    <Header.Button
      iconFamily="rounded"
      icon="bulb-outline"
      accessibilityLabel={t('profile.menu_ai_memory')}
      onPress={() => router.push('/ai-memory')}
    />
  );
}

function ConversationMenu({ id, title }: { id: string; title: string }) {
  const { t } = useLocalization();
  const { showError } = useToast();
  const [asked, setAsked] = useState<'title' | 'deletion' | null>(null);
  const ask = (question: typeof asked) => () => setAsked(question);

  const generateTitle = async () => {
    try {
      await findTitle(id);
    } catch {
      showError(t('common.error'));
    }
  };
  return (
    <>
      <DropdownMenu
        accessibilityLabel={t('chat.conversation.more_actions')}
        items={[
          { id: 'rename', title: t('chat.conversation.rename'), icon: 'pencil', onPress: ask('title') },
          {
            id: 'generate-title',
            title: t('quillbeam.menu_generate_title'),
            icon: 'magic',
            onPress: () => void generateTitle(),
          },
          {
            id: 'delete',
            title: t('quillbeam.menu_delete'),
            icon: 'trash-o',
            color: '#FF3B30',
            onPress: ask('deletion'),
          },
        ]}
      />
      <RenameConversationDialog
        visible={asked === 'title'}
        initialTitle={title}
        onCancel={ask(null)}
        onSubmit={(newTitle) => {
          setAsked(null);
          renameConversation(id, newTitle);
        }}
      />
      <ConfirmDialog
        visible={asked === 'deletion'}
        type="danger"
        title={t('chat.conversation.delete_title')}
        message={t('chat.conversation.delete_confirm')}
        confirmText={t('common.delete')}
        onCancel={ask(null)}
        onConfirm={() => {
          setAsked(null);
          removeConversationEverywhere(id);
        }}
      />
    </>
  );
}
