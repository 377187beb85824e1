import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { useChatBubbleColorContext } from '../ChatBubbleColorProvider';
import type { ChatStyle } from '../message/types';
import { ComposerButton } from './ComposerButton';

interface SendButtonProps {
  chatStyle: ChatStyle;
  /** It takes no press. */
  isBlocked: boolean;
  /** Something is in the way of sending; a press tells what. */
  isDimmed: boolean;
  isBusy: boolean;
  onPress: () => void;
}

/** Has the colour of the bubble that the message will stand in. */
export function SendButton({ chatStyle, isBlocked, isDimmed, isBusy, onPress }: SendButtonProps) {
  const { t } = useLocalization();
  const { currentTheme } = useThemeContext();
  const { getMainBaseColor, getSecondaryBaseColor } = useChatBubbleColorContext();
  const color = (chatStyle === 'secondary' ? getSecondaryBaseColor : getMainBaseColor)(currentTheme);
  return (
    <ComposerButton
      testID="chat-send-button"
      label={t('chat.ux.a11y_send')}
      color={color}
      disabled={isBlocked}
      dimmed={isDimmed}
      accessibilityState={{ disabled: isDimmed, busy: isBusy }}
      aria-busy={isBusy}
      onPress={onPress}
    >
      <Glyph family="rounded" name="arrow-up" size={21} color="#FFFFFF" />
    </ComposerButton>
  );
}
