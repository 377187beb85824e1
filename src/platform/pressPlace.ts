import type { GestureResponderEvent } from 'react-native';

/** Where a press was, from the upper left corner of what was pressed. What lies within that must not take the touch itself. */
export const pressPlace = ({ nativeEvent }: GestureResponderEvent): { x: number; y: number } => ({
  x: nativeEvent.locationX,
  y: nativeEvent.locationY,
});
