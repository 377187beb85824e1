import { useRef } from 'react';
import { findNodeHandle, type LayoutChangeEvent, type View, type ViewProps } from 'react-native';
import {
  KeyboardControllerNative,
  useReanimatedKeyboardAnimation,
  useWindowDimensions,
} from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

/**
 * A view whose content gives way to the keyboard. It goes by the keyboard's place that the library keeps for the whole
 * app: the library's own view keeps it anew, which cost each dialog and the chat a tenth of their opening.
 */
export function KeyboardRoom({ style, ...props }: Omit<ViewProps, 'onLayout'>) {
  const { height, progress } = useReanimatedKeyboardAnimation();
  const window = useWindowDimensions();
  const room = useRef<View>(null);
  const foot = useSharedValue(0);
  // Below it may be more, such as the tab bar: the keyboard covers that first.
  const raised = useAnimatedStyle(() => ({
    paddingBottom: Math.max(0, -height.value - progress.value * (window.height - foot.value)),
  }));
  const noteFoot = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const view = findNodeHandle(room.current);
    if (view === null) return;
    KeyboardControllerNative.viewPositionInWindow(view).then(
      ({ y }) => foot.set(y + layout.height),
      // It is gone by now.
      () => undefined,
    );
  };
  return <Animated.View {...props} ref={room} onLayout={noteFoot} style={[style, raised]} />;
}
