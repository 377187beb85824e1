import { useEffect } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { useFocusStore } from '@/store/focus';

/** The seconds on the clock where animations run, so that they follow without the screen being drawn anew. */
export function useUIThreadTimer(): SharedValue<number> {
  const timeLeft = useSharedValue(useFocusStore.getState().timeLeft);
  useEffect(() => {
    timeLeft.set(useFocusStore.getState().timeLeft);
    return useFocusStore.subscribe((state, before) => {
      if (state.timeLeft !== before.timeLeft) timeLeft.set(state.timeLeft);
    });
  }, [timeLeft]);
  return timeLeft;
}
