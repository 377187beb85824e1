import { type GestureResponderEvent, Keyboard, type ViewProps } from 'react-native';

/** In points. A finger that moves further scrolls. */
const STILL = 10;
/** A finger that rests longer opens a menu, which must not lose its place. */
const SHORT_MS = 350;

/** Lets a tap anywhere on a view close the keyboard, also on what has a press of its own. */
export function closesKeyboardByTap(): Pick<ViewProps, 'onTouchStart' | 'onTouchEnd'> {
  let start = { pageX: 0, pageY: 0, timestamp: 0 };
  return {
    onTouchStart({ nativeEvent: { pageX, pageY, timestamp } }: GestureResponderEvent) {
      start = { pageX, pageY, timestamp };
    },
    onTouchEnd({ nativeEvent: end }: GestureResponderEvent) {
      const distance = Math.hypot(end.pageX - start.pageX, end.pageY - start.pageY);
      const isTap = distance < STILL && end.timestamp - start.timestamp < SHORT_MS;
      if (isTap && Keyboard.isVisible()) Keyboard.dismiss();
    },
  };
}
