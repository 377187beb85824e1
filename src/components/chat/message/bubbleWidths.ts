import type { ViewStyle } from 'react-native';
import { styles } from './styles';
import type { ChatStyle } from './types';

interface BubbleShape {
  isUser: boolean;
  chatStyle: ChatStyle;
  hasCard: boolean;
  /** The bubble stands in the column of its process, which has the width. */
  hasProcess: boolean;
  isMultiLine: boolean;
}

/** How wide a bubble may and must be, as shares of its row. */
export function bubbleWidth(shape: BubbleShape): ViewStyle {
  const { isUser, isMultiLine, hasProcess } = shape;
  if (isUser) return isMultiLine ? { flexGrow: 1 } : {};
  const least = leastWidth(shape);
  if (hasProcess) return { maxWidth: '100%', minWidth: least && '100%' };
  return { maxWidth: mostWidth(shape), minWidth: least };
}

export function processWidth(shape: BubbleShape, isStacked: boolean): ViewStyle {
  if (isStacked) return stackedWidth(shape.chatStyle);
  return { maxWidth: mostWidth(shape), minWidth: leastWidth(shape) };
}

export const stackedWidth = (chatStyle: ChatStyle): ViewStyle =>
  ({
    main: styles.stackedGroup,
    plan: styles.stackedGroupPlan,
    secondary: styles.stackedGroupSecondary,
  })[chatStyle];

const mostWidth = ({ chatStyle }: BubbleShape) => (chatStyle === 'secondary' ? '100%' : '85%');

function leastWidth({ isMultiLine, chatStyle, hasCard }: BubbleShape) {
  if (isMultiLine || chatStyle === 'secondary') return '85%';
  if (chatStyle === 'plan') return '75%';
  return hasCard ? '70%' : undefined;
}
