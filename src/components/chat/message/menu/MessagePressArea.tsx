import type { PropsWithChildren, RefObject } from 'react';
import { Pressable, type StyleProp, type View, type ViewStyle } from 'react-native';

export interface MessagePressAreaProps extends PropsWithChildren {
  /** `bubbleRef` of the message's interaction: the menu stands beside it. */
  ref: RefObject<View | null>;
  onPress: () => void;
  onLongPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Around a bubble: a tap, and the long press that opens the message's menu. What is inside stays reachable by itself. */
export function MessagePressArea(props: MessagePressAreaProps) {
  return <Pressable {...props} accessible={false} delayLongPress={500} />;
}
