import { useAnimatedStyle } from 'react-native-reanimated';
import { CARD_SLIDE_CONFIGS } from './presets';
import { fadeIn, springs, useEntering } from './useEntering';

/** For the items of a stack, which slide in one after the other. */
export function useCardSlideAnimation(
  isActive: boolean,
  index: number,
  direction: 'bottom' | 'top' = 'bottom',
) {
  const { initial, final } = CARD_SLIDE_CONFIGS[direction === 'bottom' ? 'fromBottom' : 'fromTop'];
  const delay = 200 + 100 * index;
  const y = useEntering(isActive, {
    start: initial.translateY,
    rest: final.translateY,
    delay,
    by: springs.default,
  });
  const opacity = useEntering(isActive, { start: initial.opacity, rest: final.opacity, delay, by: fadeIn });
  const scale = useEntering(isActive, { start: initial.scale, rest: final.scale, delay, by: springs.gentle });
  return useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: y.get() }, { scale: scale.get() }],
  }));
}
