import { Image } from 'expo-image';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { parseQuickReplies } from '@/domain/chat/parseQuickReplies';
import { useChatBubbleColorContext } from '../ChatBubbleColorProvider';

interface Props {
  message: ChatMessageRecord;
  /** Only the newest reply can still be answered by its buttons. */
  isNewest?: boolean;
  onRetry?: (messageId: string, content: string) => void;
  onReply?: (text: string) => void;
}

export const MessageBubble = memo(function MessageBubble({ message, isNewest, onRetry, onReply }: Props) {
  const { colors, currentTheme } = useThemeContext();
  const { getMainColor, getTextColor } = useChatBubbleColorContext();
  const { isUser, images = [], content, _isStreaming } = message;
  const { cleanContent: text, replies } = isUser
    ? { cleanContent: content, replies: [] }
    : parseQuickReplies(content);
  const look = isUser
    ? { backgroundColor: getMainColor(currentTheme), alignSelf: 'flex-end' as const }
    : { backgroundColor: colors.card.background, alignSelf: 'flex-start' as const };
  return (
    <View style={styles.row}>
      {images.map(({ url }) => (
        <Image key={url} source={url} style={[styles.picture, { alignSelf: look.alignSelf }]} />
      ))}
      {text || _isStreaming ? (
        <View style={[styles.bubble, look, message._status === 'sending' && styles.sending]}>
          <Text selectable style={[styles.text, { color: isUser ? getTextColor() : colors.text }]}>
            {text || <Thinking message={message} />}
          </Text>
        </View>
      ) : null}
      {isNewest && !_isStreaming && replies.length > 0 ? (
        <View style={styles.replies}>
          {replies.map(({ label, value }) => (
            <Pressable
              key={label}
              accessibilityRole="button"
              onPress={() => onReply?.(value)}
              style={[styles.reply, { borderColor: colors.border, backgroundColor: colors.card.background }]}
            >
              <Text style={[styles.replyText, { color: colors.text }]}>{label}</Text>
            </Pressable>
          ))}
        </View>
      ) : null}
      {isUser ? <SendStatus message={message} onRetry={onRetry} /> : null}
    </View>
  );
});

/** What the assistant says of its work until the reply begins. */
function Thinking({ message }: Pick<Props, 'message'>) {
  const { t } = useLocalization();
  return message.metadata?.liveProcess?.thinking || `${t('chat.ux.thinking')}…`;
}

function SendStatus({ message, onRetry }: Pick<Props, 'message' | 'onRetry'>) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (message._status !== 'failed') return null;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onRetry?.(message.id, message.content)}
      style={styles.failed}
    >
      <Text style={[styles.status, { color: colors.status.error }]}>
        {`${message._error} · `}
        <Text style={styles.retry}>{t('common.retry')}</Text>
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: SPACE.xs, gap: SPACE.xs },
  bubble: { maxWidth: '84%', borderRadius: 20, paddingHorizontal: 14, paddingVertical: 10 },
  sending: { opacity: 0.7 },
  text: { fontSize: TEXT_SIZE.field, lineHeight: 23 },
  picture: { width: 200, height: 200, borderRadius: RADIUS.button },
  replies: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s, paddingTop: SPACE.xs },
  reply: { borderWidth: 1, borderRadius: 18, paddingHorizontal: 14, paddingVertical: 8 },
  replyText: { fontSize: TEXT_SIZE.small, fontWeight: '500' },
  failed: { alignSelf: 'flex-end', minHeight: TOUCH_HEIGHT, maxWidth: '84%', justifyContent: 'center' },
  status: { fontSize: TEXT_SIZE.small, textAlign: 'right' },
  retry: { fontWeight: '600', textDecorationLine: 'underline' },
});
