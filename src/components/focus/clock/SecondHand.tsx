import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useFrameCallback, useSharedValue } from 'react-native-reanimated';
import { useReduceMotion } from '@/components/ui/motion';
import { clock } from '@/platform/clock';
import { secondHandAngle } from './clockHands';
import { secondHandStyles } from './secondHandStyles';

export interface SecondHandProps {
  /** From the middle to its tip, and to its other end. */
  length: number;
  tail: number;
  isMoving: boolean;
}

/** Swings once a second, by the phone's clock; the app's own thread has no part in it. */
export function SecondHand({ length, tail, isMoving }: SecondHandProps) {
  const isStill = useReduceMotion();
  const angle = useSharedValue(secondHandAngle(clock.now(), true));
  const frames = useFrameCallback(() => angle.set(secondHandAngle(Date.now(), isStill)), isMoving);
  useEffect(() => frames.setActive(isMoving), [frames, isMoving]);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  return (
    <Animated.View style={[secondHandStyles.layer, turned]}>
      <View style={[secondHandStyles.hand, { height: length + tail, marginBottom: length - tail }]} />
    </Animated.View>
  );
}
