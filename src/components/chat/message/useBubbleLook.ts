import { useThemeContext } from '@/components/ui/theme';
import { useChatBubbleColorContext } from '../ChatBubbleColorProvider';
import type { ChatMessageProps } from './types';

/** The colours of a message's bubble: those that the user has chosen for their own ones, or the theme's. */
export function useBubbleLook({ isUser, chatStyle }: Pick<ChatMessageProps, 'isUser' | 'chatStyle'>) {
  const { colors, currentTheme } = useThemeContext();
  const { getMainColor, getSecondaryColor, getTextColor } = useChatBubbleColorContext();
  if (!isUser) return { fill: colors.card.background, textColor: colors.text };
  const chosen = chatStyle === 'secondary' ? getSecondaryColor : getMainColor;
  return { fill: chosen(currentTheme), textColor: getTextColor() };
}
