import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useFrameCallback, useSharedValue } from 'react-native-reanimated';
import { useReduceMotion } from '@/components/ui/motion';
import { clock } from '@/platform/clock';
import { secondHandAngle } from './clockHands';
import type { ClockMeasures } from './clockLook';
import { SecondHandLine, secondHandLayer } from './SecondHandLine';

export interface SecondHandProps {
  measures: ClockMeasures;
  isMoving: boolean;
}

/** Swings once a second, by the phone's clock; the app's own thread has no part in it. */
export function SecondHand({ measures, isMoving }: SecondHandProps) {
  const isStill = useReduceMotion();
  const angle = useSharedValue(secondHandAngle(clock.now(), true));
  const frames = useFrameCallback(() => angle.set(secondHandAngle(Date.now(), isStill)), isMoving);
  useEffect(() => frames.setActive(isMoving), [frames, isMoving]);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  return (
    <Animated.View style={[secondHandLayer, turned]}>
      <SecondHandLine measures={measures} />
    </Animated.View>
  );
}
