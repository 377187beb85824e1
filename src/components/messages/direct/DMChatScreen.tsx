import { router, Stack, useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ChatView } from '@/components/chat/ChatView';
import { ListLoading } from '@/components/shell/ListLoading';
import { LoadFailed } from '@/components/shell/LoadFailed';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { useThemeContext } from '@/components/ui/theme';
import { useViewingConversation } from '@/hooks/chat/useViewingConversation';
import { useDMChat } from '@/hooks/messages/useDMChat';
import { getOrCreateOfficialDM } from '@/services/chat/conversationApi';
import { getUserById, type PublicUser } from '@/services/messages/userApi';
import { useAuthStore } from '@/store/account/auth';
import { useDMConversations } from '@/store/messages/dmList';
import { FeedbackTypes } from './FeedbackTypes';

interface Props {
  conversationId?: string;
  otherUserId?: string;
  /** Takes the place of the other's own name. */
  displayName?: string;
  /** The conversation with the makers' support; which one that is the service knows. */
  isOfficial: boolean;
}

/** A conversation between two people. */
export function DMChatScreen({ conversationId, otherUserId, displayName, isOfficial }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const isFocused = useIsFocused();
  const user = useAuthStore((state) => state.user);
  const other = useOther(otherUserId);
  const lookUp = useOfficialLookUp(isOfficial && !conversationId);
  const chat = useDMChat(conversationId, isFocused);
  useViewingConversation(conversationId);

  const isKnown = !!conversationId || isOfficial;
  const title = isKnown ? displayName || other?.nickname || t('dm.unknown_user') : t('dm.list_title');
  const isLoading = chat.isLoading || lookUp.isUnderWay;
  const failure = lookUp.error ?? chat.error;
  const failed = (onRetry: () => unknown) => (
    <LoadFailed
      title={t('dm.list_load_failed_title')}
      failure={failure}
      text={t('dm.list_load_failed_desc')}
      onRetry={onRetry}
      backgroundColor="transparent"
    />
  );
  return (
    <View style={{ flex: 1, backgroundColor: colors.background }}>
      <Stack.Screen options={{ title }} />
      {!isKnown ? (
        <ScreenMessage doodle="bubbleBlank" text={t('dm.no_messages')} />
      ) : isLoading ? (
        <ListLoading />
      ) : lookUp.error ? (
        failed(lookUp.retry)
      ) : (
        <>
          {isOfficial ? <FeedbackTypes onChoose={chat.sendFeedbackType} /> : null}
          <ChatView
            isDMMode
            showAvatar
            conversationId={conversationId}
            messages={chat.messages}
            isLoadingMore={chat.isLoadingMore}
            hasMoreMessages={chat.hasMoreMessages}
            onLoadMore={() => void chat.loadMoreMessages()}
            currentUserAvatarUrl={user?.avatarUrl ?? undefined}
            currentUsername={user?.nickname}
            otherUserAvatarUrl={other?.avatarUrl ?? undefined}
            otherUsername={other?.nickname || displayName}
            whenEmpty={failure ? failed(chat.reload) : null}
            onSend={(text) => {
              void chat.sendMessage(text);
              return true;
            }}
            onSendWithImages={(text, images) => void chat.sendMessage(text, images)}
            onRetryMessage={(id) => void chat.retryMessage(id)}
            onDeleteMessage={chat.removeMessage}
            onUploadImages={chat.uploadImages}
            composer={{ conversationKey: conversationId, persistDraft: true }}
          />
        </>
      )}
    </View>
  );
}

/** What the other side tells of itself; until it is fetched, as the list of conversations knows it. */
function useOther(id: string | undefined): PublicUser | null {
  const listed = useDMConversations().find(({ otherParticipant }) => otherParticipant?.id === id);
  const [found, setFound] = useState<PublicUser | null>(null);
  useEffect(() => {
    if (id) getUserById(id).then(setFound, () => undefined);
  }, [id]);
  return found && found.id === id ? found : (listed?.otherParticipant ?? null);
}

/** Asks which conversation the support has with this user; the screen's address then names it. */
function useOfficialLookUp(isNeeded: boolean) {
  const [attempt, setAttempt] = useState(0);
  const [error, setError] = useState<unknown>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew
  useEffect(() => {
    if (!isNeeded) return;
    let isGone = false;
    getOrCreateOfficialDM().then(
      ({ conversation, officialUserId }) => {
        if (!isGone) router.setParams({ conversationId: conversation.id, otherUserId: officialUserId });
      },
      (failure: unknown) => {
        if (!isGone) setError(failure ?? new Error());
      },
    );
    return () => {
      isGone = true;
    };
  }, [isNeeded, attempt]);
  return {
    isUnderWay: isNeeded && !error,
    error: isNeeded ? error : null,
    retry() {
      setError(null);
      setAttempt((count) => count + 1);
    },
  };
}
