import { Stack } from 'expo-router';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useChatRouteActions } from '@/hooks/chat/useChatRouteActions';
import { useGreetingMessage } from '@/hooks/chat/useGreetingMessage';
import { useMainConversationPreload } from '@/hooks/chat/useMainConversationPreload';
import { useQuickThoughtsRead } from '@/hooks/chat/useQuickThoughtsRead';
import { useCompanionFields } from '@/hooks/companion/useCompanionFields';
import type { ChatContainerHandle } from '@/services/chat/screenTypes';
import { useConversationStore } from '@/store/chat/conversations';
import { ChatContainer } from './ChatContainer';
import { CompanionPicture } from './header/CompanionPicture';

/** The main conversation, opened for a moment: whatever the chat tab shows stays there. */
export function QuickThoughtScreen() {
  const container = useRef<ChatContainerHandle>(null);
  const conversationId = useConversationStore((state) => state.mainConversationId) ?? undefined;
  const { hasFailed, reload } = useMainConversationPreload();
  const greeting = useGreetingMessage();
  useChatRouteActions(container, showsMain);
  useQuickThoughtsRead(true);
  return (
    <View style={styles.page}>
      <Stack.Screen options={HEADER} />
      {conversationId ? null : <Hint />}
      <ChatContainer
        ref={container}
        conversationId={conversationId}
        initialMessages={greeting}
        onFind={hasFailed && !conversationId ? reload : undefined}
      />
    </View>
  );
}

function CompanionTitle() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { companionName } = useCompanionFields();
  return (
    <View style={styles.companion}>
      <CompanionPicture size={28} />
      <Text
        role="heading"
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={[styles.name, { color: colors.text }]}
      >
        {companionName?.trim() || t('chat.title')}
      </Text>
    </View>
  );
}

/** Stands there until the device knows the conversation. */
function Hint() {
  const { t } = useLocalization();
  const { currentTheme } = useThemeContext();
  const { icon, ...look } = HINT_COLORS[currentTheme];
  return (
    <View style={[styles.hint, look]}>
      <Glyph family="rounded" name="bulb-outline" size={16} color={icon} />
      <Text style={[styles.hintText, { color: icon }]}>{t('home.thought_placeholder')}</Text>
    </View>
  );
}

const HINT_COLORS = {
  light: { backgroundColor: '#F8F1E2', borderColor: '#B7791F', icon: '#B06B2F' },
  dark: { backgroundColor: 'rgba(30, 41, 59, 0.9)', borderColor: '#F59E0B', icon: '#FBBF24' },
};

const HEADER = { headerTitle: () => <CompanionTitle /> };

const showsMain = () => {};

const styles = StyleSheet.create({
  page: { flex: 1 },
  companion: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, maxWidth: 240 },
  name: { flexShrink: 1, fontSize: TEXT_SIZE.title, fontWeight: '700' },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    margin: SPACE.m,
    padding: SPACE.m,
    borderWidth: 2,
    borderRadius: 14,
  },
  hintText: { flexShrink: 1, fontSize: TEXT_SIZE.small, fontWeight: '600' },
});
