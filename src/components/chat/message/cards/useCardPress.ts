import type { ViewStyle } from 'react-native';
import { type AnimatedStyle, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { springOf, useReduceMotion } from '@/components/ui/motion';

/** How a card answers the finger. */
export interface CardPress {
  pressStyle: AnimatedStyle<ViewStyle>;
  handlePressIn: () => void;
  handlePressOut: () => void;
}

/** A card shrinks a little while it is held. */
export function useCardPress(scaleTo = 0.97): CardPress {
  const still = useReduceMotion();
  const scale = useSharedValue(1);
  const pressStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  return {
    pressStyle,
    handlePressIn: () => scale.set(still ? 1 : withSpring(scaleTo, SPRING)),
    handlePressOut: () => scale.set(withSpring(1, SPRING)),
  };
}

const SPRING = springOf(176.5, 12.5);
