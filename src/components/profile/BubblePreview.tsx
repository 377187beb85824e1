import { StyleSheet, Text, View } from 'react-native';
import { useChatBubbleColorContext } from '@/components/chat/ChatBubbleColorProvider';
import { BubbleTail } from '@/components/chat/message/BubbleTail';
import { styles as bubbleStyles } from '@/components/chat/message/styles';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { getChatBackground, RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';

/** A word from the assistant and one from the user, whose bubble has that colour. */
export function BubblePreview({ color }: { color: string }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { getTextColor } = useChatBubbleColorContext();
  const ground = getChatBackground(currentTheme === 'dark', colors.background);
  const { background } = colors.card;
  return (
    <View style={[styles.chat, { backgroundColor: ground, borderColor: colors.card.border }]}>
      <View
        style={[bubbleStyles.bubble, bubbleStyles.aiBubble, styles.bubble, { backgroundColor: background }]}
      >
        <BubbleTail side="left" color={background} />
        <Text style={[bubbleStyles.text, { color: colors.text }]}>{t('chat_bubble.preview_ai_message')}</Text>
      </View>
      <View style={[bubbleStyles.bubble, bubbleStyles.userBubble, { backgroundColor: color }]}>
        <BubbleTail side="right" color={color} />
        <Text style={[bubbleStyles.text, { color: getTextColor() }]}>
          {t('chat_bubble.preview_user_message')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // In the dark theme the chat is as dark as the page, and would seem to lie outside of its card.
  chat: {
    gap: SPACE.m,
    paddingVertical: SPACE.l,
    paddingHorizontal: SPACE.xl,
    borderWidth: StyleSheet.hairlineWidth,
    borderTopLeftRadius: RADIUS.card,
    borderTopRightRadius: RADIUS.card,
  },
  bubble: { maxWidth: '75%' },
});
