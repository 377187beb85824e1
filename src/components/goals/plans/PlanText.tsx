import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { ChatMarkdown, getChatMarkdownConfig, preprocessMarkdown } from '@/components/ui/markdown';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { Plan } from '@/domain/goals/plan';
import { useConversationStore } from '@/store/chat/conversations';
import { OverviewCard } from '../overview/OverviewCard';

/** The words of a plan, and the way back into its chat. */
export function PlanText({ plan: { content, conversationId } }: { plan: Plan }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const router = useRouter();
  const goOn = () => {
    useConversationStore.getState().setCurrentConversationId(String(conversationId));
    router.push('/(app)/(chat)/chat');
  };
  return (
    <View style={styles.page}>
      {content ? (
        <OverviewCard>
          <ChatMarkdown config={getChatMarkdownConfig(colors)}>{preprocessMarkdown(content)}</ChatMarkdown>
        </OverviewCard>
      ) : null}
      {conversationId ? (
        <Pressable
          role="button"
          onPress={goOn}
          style={({ pressed }) => [
            styles.button,
            { backgroundColor: pressed ? colors.button.pressed : colors.button.primary },
          ]}
        >
          <Glyph family="rounded" name="chatbubble-outline" size={18} color={colors.button.text} />
          <Text style={[styles.text, { color: colors.button.text }]}>{t('chat.preview.continue_plan')}</Text>
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACE.l },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: 52,
    paddingHorizontal: SPACE.l,
    borderRadius: RADIUS.pill,
  },
  text: { flexShrink: 1, fontSize: TEXT_SIZE.field, fontWeight: '600' },
});
