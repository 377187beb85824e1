import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { noClickOfDrag } from '@/components/ui/list';

interface Pull {
  /** How far the timeline is scrolled. */
  scrolled: SharedValue<number>;
  /** How far the drawer has come along with the finger. */
  pulled: SharedValue<number>;
  isDrawerOpen: boolean;
  onOpen: () => void;
  onClose: () => void;
}

/** Pulled down at its top, the timeline lets the drawer out; a finger that goes up closes it. */
export function usePull({ scrolled, pulled, isDrawerOpen, onOpen, onClose }: Pull) {
  const isPulling = useSharedValue(false);
  const from = useSharedValue(0);
  return (
    Gesture.Pan()
      .activeOffsetY([-12, 6])
      .failOffsetX([-10, 10])
      .onBegin(({ absoluteY }) => from.set(absoluteY))
      // The translation is still 0 here.
      .onStart(({ absoluteY }) => {
        scheduleOnRN(noClickOfDrag);
        const way = absoluteY - from.get();
        isPulling.set(!isDrawerOpen && way > 0 && scrolled.get() <= 4);
        if (isDrawerOpen && way < 0) scheduleOnRN(onClose);
      })
      .onUpdate(({ translationY }) => {
        if (isPulling.get()) pulled.set(Math.max(0, translationY));
      })
      .onFinalize(() => {
        if (!isPulling.get()) return;
        isPulling.set(false);
        const isFar = pulled.get() > 10;
        if (isFar) scheduleOnRN(onOpen);
        pulled.set(withTiming(0, { duration: isFar ? 220 : 150 }));
      })
  );
}
