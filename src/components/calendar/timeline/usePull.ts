import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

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
  /** What this touch does: pull the drawer, close it, or nothing more. */
  const means = useSharedValue<'pull' | 'close' | 'nothing'>('nothing');
  return Gesture.Pan()
    .activeOffsetY([-12, 6])
    .failOffsetX([-10, 10])
    .onStart(({ translationY }) => {
      if (translationY > 0) means.set(!isDrawerOpen && scrolled.get() <= 4 ? 'pull' : 'nothing');
      else means.set(isDrawerOpen ? 'close' : 'nothing');
      if (means.get() !== 'close') return;
      means.set('nothing');
      scheduleOnRN(onClose);
    })
    .onUpdate(({ translationY }) => {
      if (means.get() === 'pull') pulled.set(Math.max(0, translationY));
    })
    .onFinalize(() => {
      if (means.get() !== 'pull') return;
      means.set('nothing');
      const isFar = pulled.get() > 10;
      if (isFar) scheduleOnRN(onOpen);
      pulled.set(withTiming(0, { duration: isFar ? 220 : 150 }));
    });
}
