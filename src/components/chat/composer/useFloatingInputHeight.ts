import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

const DEFAULT_FLOATING_INPUT_HEIGHT = 54;

/** How much of the messages the composer covers, for the room below the newest one. */
export function useFloatingInputHeight() {
  const [height, setHeight] = useState(DEFAULT_FLOATING_INPUT_HEIGHT);
  const onLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setHeight(Math.round(nativeEvent.layout.height)),
    [],
  );
  return { height, onLayout };
}
