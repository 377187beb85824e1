import { View } from 'react-native';
import { isStoredAiReaction } from '@/store/chat/aiReaction';
import { ReactionBadge } from './ReactionBadge';
import { RetryButton } from './RetryButton';
import { SendingMark } from './SendingMark';
import { styles } from './styles';
import type { ChatMessageProps } from './types';

/** What stands beside a user's message: the assistant's reaction, and the way to send it again. */
export function UserMarks({ message }: { message: ChatMessageProps }) {
  const { content, metadata, messageId = '', messageStatus, isDMMode } = message;
  const { canRetry, isRetrying, onRetryMessage } = message;
  const reaction = isStoredAiReaction(metadata?.aiReaction) ? metadata.aiReaction : null;
  return (
    <>
      {reaction ? <ReactionBadge key={`${reaction.emoji} ${reaction.createdAt}`} {...reaction} /> : null}
      {messageStatus === 'failed' && canRetry && onRetryMessage ? (
        <View style={styles.retryButtonContainer}>
          <RetryButton onRetry={() => onRetryMessage(messageId, content)} isRetrying={isRetrying} />
        </View>
      ) : null}
      {isDMMode && messageStatus === 'sending' ? (
        <View style={styles.retryButtonContainer}>
          <SendingMark />
        </View>
      ) : null}
    </>
  );
}
