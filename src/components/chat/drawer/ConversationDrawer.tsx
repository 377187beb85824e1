import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { Conversation } from '@/domain/chat/conversation';
import { findSideChats, mentionsWords } from '@/domain/chat/conversationList';
import { useConversationList } from '@/hooks/chat/useConversationList';
import { useConversationSearch } from '@/hooks/chat/useConversationSearch';
import { useConversationStore } from '@/store/chat/conversations';
import { renameConversation } from '@/sync/chat/conversationOperations';
import { RenameConversationDialog } from '../RenameConversationDialog';
import { ConversationDrawerView } from './ConversationDrawerView';
import { type DrawerCalls, useDrawerActions } from './useDrawerActions';

export interface ConversationDrawerProps extends DrawerCalls {
  visible: boolean;
  /** The open one among those of a source; the chat tab's is known. */
  currentConversationId?: string | null;
}

/** The drawer from which the user finds, opens, begins, renames and deletes conversations. */
export function ConversationDrawer({ visible, ...drawer }: ConversationDrawerProps) {
  return visible ? <OpenDrawer {...drawer} /> : null;
}

function OpenDrawer({ source, currentConversationId, ...host }: Omit<ConversationDrawerProps, 'visible'>) {
  const { t } = useLocalization();
  const [searchQuery, setSearchQuery] = useState('');
  const [renamed, setRenamed] = useState<Conversation | null>(null);
  const chatId = useConversationStore((state) => state.currentConversationId);
  const { conversations, state, reload } = useConversationList(source);
  const search = useConversationSearch(searchQuery, !source);
  const actions = useDrawerActions({ ...host, source, onRename: setRenamed });

  const main = conversations.find(({ isMain }) => isMain);
  return (
    <>
      <ConversationDrawerView
        {...actions}
        onClose={host.onClose}
        searchQuery={searchQuery}
        setSearchQuery={setSearchQuery}
        mainConversation={main && mentionsWords(main, searchQuery, t) ? main : undefined}
        filteredConversations={findSideChats(conversations, { words: searchQuery, ...search }, t)}
        currentConversationId={source ? currentConversationId : chatId}
        state={state}
        reload={reload}
        search={search}
      />
      <RenameConversationDialog
        visible={renamed !== null}
        initialTitle={renamed?.title ?? ''}
        onCancel={() => setRenamed(null)}
        onSubmit={(title) => {
          if (renamed) renameConversation(renamed.id, title);
          setRenamed(null);
        }}
      />
    </>
  );
}
