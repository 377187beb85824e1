import { useIsFocused } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import type { MessageKey } from '@/i18n';
import { AIAvatar, useChatAvatarSize } from '../avatars';
import { BubbleTail } from '../message/BubbleTail';
import { PulsingDots } from '../message/PulsingDots';
import { styles as messageStyles } from '../message/styles';
import { useWaitingSeconds } from './useWaitingSeconds';

interface TypingIndicatorProps {
  showAvatar: boolean;
  /** Says how long it has been, and asks for patience. */
  showText: boolean;
}

/** Stands where the reply will begin. */
export function TypingIndicator({ showAvatar, showText }: TypingIndicatorProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const isFocused = useIsFocused();
  const avatarSize = useChatAvatarSize();
  const seconds = useWaitingSeconds(showText);
  const fill = colors.card.background;
  return (
    <View
      style={[
        messageStyles.container,
        messageStyles.aiContainer,
        !showAvatar && messageStyles.noAvatarContainer,
      ]}
    >
      {showAvatar ? (
        <View style={messageStyles.avatarContainer}>
          <AIAvatar size={avatarSize} />
        </View>
      ) : null}
      <View
        accessible
        role="progressbar"
        aria-label={t('chat.ai_thinking')}
        style={[messageStyles.bubble, messageStyles.aiBubble, styles.bubble, { backgroundColor: fill }]}
      >
        <BubbleTail side="left" color={fill} />
        {showText ? (
          <Text style={[styles.text, { color: colors.textSecondary }]}>
            {t(waitingText(seconds))}
            {seconds > 0 ? ` · ${seconds}s` : null}
          </Text>
        ) : null}
        <PulsingDots size={6} isResting={!isFocused} />
      </View>
    </View>
  );
}

/** One after the other, each for 8 seconds, from the tenth second on. */
const WAITING: MessageKey[] = ['chat.ux.waiting_1', 'chat.ux.waiting_2', 'chat.ux.waiting_3'];

const waitingText = (seconds: number): MessageKey =>
  (seconds >= 10 && WAITING[Math.floor((seconds - 10) / 8) % WAITING.length]) || 'chat.ux.thinking';

const styles = StyleSheet.create({
  bubble: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '75%' },
  text: { fontSize: 14, lineHeight: 24, flexShrink: 1, fontVariant: ['tabular-nums'] },
});
