import { useState } from 'react';
import type { ViewStyle } from 'react-native';
import { type AnimatedStyle, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { MOTION_SPRING } from '@/components/ui/motion';
import type { CardPress } from './useCardPress';

interface BatchCardAnimation extends CardPress {
  isExpanded: boolean;
  toggleExpand: () => void;
  chevronStyle: AnimatedStyle<ViewStyle>;
  contentStyle: AnimatedStyle<ViewStyle>;
}

/** How a card with a list answers the finger and opens. */
export function useBatchCardAnimation(): BatchCardAnimation {
  const [isExpanded, setIsExpanded] = useState(false);
  const expanded = useSharedValue(0);
  const pressScale = useSharedValue(1);
  return {
    isExpanded,
    toggleExpand: () => {
      expanded.set(withSpring(isExpanded ? 0 : 1, MOTION_SPRING.expand));
      setIsExpanded(!isExpanded);
    },
    handlePressIn: () => pressScale.set(withSpring(0.97, MOTION_SPRING.press)),
    handlePressOut: () => pressScale.set(withSpring(1, MOTION_SPRING.press)),
    pressStyle: useAnimatedStyle(() => ({ transform: [{ scale: pressScale.value }] })),
    chevronStyle: useAnimatedStyle(() => ({ transform: [{ rotate: `${expanded.value * 180}deg` }] })),
    contentStyle: useAnimatedStyle(() => ({
      maxHeight: Math.max(0, expanded.value * EXPANDED_MAX_HEIGHT),
      opacity: Math.min(1, Math.max(0, expanded.value)),
    })),
  };
}

const EXPANDED_MAX_HEIGHT = 300;
