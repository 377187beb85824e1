import { Pressable, StyleSheet } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { type Conversation, isTempConversationId } from '@/domain/chat/conversation';
import { useChatStore } from '@/store/chat/chat';
import { useConversationStore } from '@/store/chat/conversations';

/** Makes a new chat private, or ordinary again; one that has begun privately is left for a new ordinary one. */
export function PrivacyButton({ conversation }: { conversation: Conversation }) {
  const { id, isTemporary, lastMessage } = conversation;
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const isPrivate = !!isTemporary;
  // What was sent is on its way to an ordinary chat.
  if (!isPrivate && lastMessage) return null;
  const toggle = () => {
    const { updateConversation, addTempConversation } = useConversationStore.getState();
    if (isTempConversationId(id) && !lastMessage) updateConversation(id, { isTemporary: !isPrivate });
    else useChatStore.getState().initializeEmptyConversation(addTempConversation());
  };
  return (
    <Pressable
      role="switch"
      aria-label={t('chat.privacy.title')}
      aria-checked={isPrivate}
      hitSlop={4}
      onPress={toggle}
      style={({ pressed }) => [
        styles.button,
        isPrivate && { backgroundColor: ACTIVE[currentTheme] },
        pressed && styles.pressed,
      ]}
    >
      <Glyph family="material" name="ghost-outline" size={23} color={isPrivate ? '#FFFFFF' : colors.text} />
    </Pressable>
  );
}

const ACTIVE = { light: '#3A3A3C', dark: '#48484A' };

const styles = StyleSheet.create({
  button: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
