import type { GestureResponderEvent } from 'react-native';

/** A browser's press is a click. */
export function pressPlace({ nativeEvent }: GestureResponderEvent): { x: number; y: number } {
  const { offsetX, offsetY } = nativeEvent as unknown as MouseEvent;
  return { x: offsetX, y: offsetY };
}
