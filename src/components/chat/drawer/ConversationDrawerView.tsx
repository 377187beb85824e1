import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { useKeyedList } from '@/components/ui/list';
import { AboveKeyboard } from '@/components/ui/screen';
import { useThemeContext } from '@/components/ui/theme';
import type { Conversation } from '@/domain/chat/conversation';
import { getConversationTitle } from '@/domain/chat/conversationList';
import type { ConversationSearchHit } from '@/services/chat/conversationApi';
import { ConversationItem } from './ConversationItem';
import { DrawerFoot } from './DrawerFoot';
import { DrawerHeader } from './DrawerHeader';
import { DrawerInstead } from './DrawerInstead';
import { DrawerLayer } from './DrawerLayer';
import { DrawerProjects } from './DrawerProjects';
import { DrawerSection } from './DrawerSection';
import { MessageHits } from './MessageHits';
import { NavRow } from './NavRow';

interface Props {
  onClose: () => void;
  searchQuery: string;
  setSearchQuery: (text: string) => void;
  /** Shown above the list; left out where it has none or doesn't match the search. */
  mainConversation?: Conversation;
  filteredConversations: Conversation[];
  currentConversationId: string | null | undefined;
  state: 'loading' | 'ready' | 'failed';
  reload: () => void;
  search: { messageHits: ConversationSearchHit[]; isSearching: boolean; hasFailed: boolean };
  handleCreateConversation: () => void;
  handleSelectConversation: (conversation: Conversation) => void;
  handleSelectMessageHit: (hit: ConversationSearchHit) => void;
  handleConversationLongPress?: (conversation: Conversation) => void;
  /** The ways out of the chat; left out where the drawer lists another source's conversations. */
  ways?: {
    openJournal: () => void;
    openRituals: () => void;
    openPages: () => void;
    openSettings: () => void;
    openProject: (projectId: number) => void;
    createProject: () => void;
  };
}

/** How the drawer of conversations is laid out. */
export function ConversationDrawerView(props: Props) {
  const { mainConversation: main, filteredConversations, currentConversationId, search, ways } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const list = useKeyedList(filteredConversations, keyOf);
  const isSearch = props.searchQuery.trim() !== '';
  const hasHits = search.messageHits.length > 0 || search.isSearching;
  const isEmpty = filteredConversations.length === 0 && !main && !hasHits;

  // What is searched must not stand below everything else.
  const others = ways && !isSearch;
  const top = (
    <>
      {others ? <DrawerProjects onOpen={ways.openProject} onCreate={ways.createProject} /> : null}
      {ways ? <DrawerSection title={t('chat.conversation.other_conversations')} /> : null}
    </>
  );
  const end = isEmpty ? (
    <DrawerInstead
      isSearch={isSearch}
      hasFailed={isSearch ? search.hasFailed : props.state === 'failed'}
      onRetry={props.reload}
    />
  ) : isSearch && (hasHits || search.hasFailed) ? (
    <MessageHits {...search} hits={search.messageHits} onSelect={props.handleSelectMessageHit} />
  ) : null;

  return (
    <DrawerLayer onClose={props.onClose}>
      <DrawerHeader searchQuery={props.searchQuery} setSearchQuery={props.setSearchQuery} />
      <View style={styles.ways}>
        {main ? (
          <NavRow
            icon="home-outline"
            label={getConversationTitle(main, t)}
            isActive={main.id === currentConversationId}
            onPress={() => props.handleSelectConversation(main)}
          />
        ) : null}
        {others ? (
          <>
            <NavRow icon="journal-outline" label={t('journal.title')} onPress={ways.openJournal} />
            <NavRow icon="sparkles-outline" label={t('rituals.title')} onPress={ways.openRituals} />
            <NavRow icon="document-text-outline" label={t('pages.title')} onPress={ways.openPages} />
          </>
        ) : null}
      </View>
      {main || others ? <View style={[styles.rule, { backgroundColor: colors.divider }]} /> : null}
      <AboveKeyboard>
        {props.state === 'loading' && isEmpty && !isSearch ? (
          <Spinner style={styles.list} size="small" color={colors.textSecondary} />
        ) : (
          <FlashList
            {...list}
            renderItem={({ item }: { item: Conversation }) => (
              <ConversationItem
                conversation={item}
                isActive={item.id === currentConversationId}
                onPress={props.handleSelectConversation}
                onLongPress={props.handleConversationLongPress}
              />
            )}
            extraData={currentConversationId}
            ListHeaderComponent={top}
            ListFooterComponent={end}
            maintainVisibleContentPosition={ANCHORED_TO_NOTHING}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          />
        )}
      </AboveKeyboard>
      <DrawerFoot onCreate={props.handleCreateConversation} onOpenSettings={ways?.openSettings} />
    </DrawerLayer>
  );
}

const keyOf = ({ id }: Conversation) => id;

const ANCHORED_TO_NOTHING = { disabled: true };

const styles = StyleSheet.create({
  ways: { paddingTop: 8 },
  rule: { height: StyleSheet.hairlineWidth, marginHorizontal: 20, marginTop: 8 },
  list: { flex: 1 },
  /** The last rows stay clear of the buttons that float above them. */
  content: { paddingBottom: 96 },
});
