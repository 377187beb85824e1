import { router } from 'expo-router';
import { Pressable, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useCompanionFields } from '@/hooks/companion/useCompanionFields';
import { AIAvatar, UserAvatar, useChatAvatarSize } from '../avatars';
import { styles } from './styles';
import type { ChatMessageProps } from './types';

/** Whoever speaks, beside their bubble. One's own picture and the companion's lead to where they are changed. */
export function MessageAvatar({ message }: { message: ChatMessageProps }) {
  const { t } = useLocalization();
  const size = useChatAvatarSize();
  const { companionAvatarUrl, companionName } = useCompanionFields();
  const { isUser, isDMMode, userAvatarUrl, username, otherUserAvatarUrl, otherUsername } = message;
  if (!isUser && (otherUserAvatarUrl || isDMMode)) {
    return (
      <View style={styles.avatarContainer}>
        <UserAvatar size={size} avatarUrl={otherUserAvatarUrl} username={otherUsername} />
      </View>
    );
  }
  const isNew = !companionAvatarUrl && !companionName?.trim();
  const open = () => router.push(isUser ? '/account-info' : isNew ? '/companion-setup' : '/ai-profile');
  return (
    <Pressable
      role="button"
      // Where it leads; who speaks is said with the message.
      aria-label={
        isUser
          ? t('profile.account_info.title')
          : `${companionName || t('chat.quote_ai')}: ${t('companion.ai_profile.title')}`
      }
      tabIndex={-1}
      onPress={open}
      style={({ pressed }) => [
        isUser ? styles.userAvatarContainer : styles.avatarContainer,
        pressed && { opacity: 0.7 },
      ]}
    >
      {isUser ? (
        <UserAvatar size={size} avatarUrl={userAvatarUrl} username={username} />
      ) : (
        <AIAvatar size={size} />
      )}
    </Pressable>
  );
}
