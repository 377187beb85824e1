import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FOCUS_INSIDE, useThemeContext } from '@/components/ui/theme';
import type { ChatHistoryItem } from '@/domain/chat/messageHistory';
import { messageWords } from '@/domain/chat/quoteText';
import { formatMediumDateTime } from '@/domain/time';
import { useAuthStore } from '@/store/account/auth';

interface Props {
  item: ChatHistoryItem;
  onPress: (item: ChatHistoryItem) => void;
}

/** The beginning of one message, with who has said it and when. */
export const HistoryMessage = memo(function HistoryMessage({ item, onPress }: Props) {
  const { locale } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      onPress={() => onPress(item)}
      style={({ pressed }) => [
        styles.card,
        { borderBottomColor: colors.divider },
        pressed && { opacity: 0.6 },
      ]}
    >
      <View style={styles.head}>
        <Sender isUser={item.isUser} />
        <Text style={[styles.small, { color: colors.textSecondary }]}>
          {formatMediumDateTime(item.timestamp, locale)}
        </Text>
      </View>
      <Text numberOfLines={4} style={[styles.text, { color: colors.text }]}>
        {shownWords(item)}
      </Text>
    </Pressable>
  );
});

export function Sender({ isUser }: { isUser: boolean }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const nickname = useAuthStore((state) => state.user?.nickname);
  const name = isUser ? nickname || t('ai_memory.chat_history_you') : t('ai_memory.chat_history_ai');
  return (
    <Text
      numberOfLines={1}
      style={[styles.small, styles.sender, { color: isUser ? colors.text : colors.textSecondary }]}
    >
      {name}
    </Text>
  );
}

/** A reply that consists of marks alone is shown as it is, rather than as nothing. */
export const shownWords = (item: ChatHistoryItem): string => messageWords(item) || item.content;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    paddingVertical: 20,
    gap: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    ...FOCUS_INSIDE,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  small: { fontSize: 13 },
  sender: { flexShrink: 1, fontWeight: '600' },
  text: { fontSize: 16, lineHeight: 22 },
});
