import { type GestureResponderEvent, Keyboard, type ViewProps } from 'react-native';

/** In points. A finger that moves further scrolls. */
const STILL = 10;

/** Lets a tap anywhere on a view close the keyboard, also on what has a press of its own. */
export function closesKeyboardByTap(): Pick<ViewProps, 'onTouchStart' | 'onTouchEnd'> {
  let start = { x: 0, y: 0 };
  const placeOf = ({ nativeEvent }: GestureResponderEvent) => ({
    x: nativeEvent.pageX,
    y: nativeEvent.pageY,
  });
  return {
    onTouchStart(event) {
      start = placeOf(event);
    },
    onTouchEnd(event) {
      const { x, y } = placeOf(event);
      if (Keyboard.isVisible() && Math.hypot(x - start.x, y - start.y) < STILL) Keyboard.dismiss();
    },
  };
}
