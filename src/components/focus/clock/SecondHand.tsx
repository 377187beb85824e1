import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useFrameCallback, useSharedValue } from 'react-native-reanimated';
import { useReduceMotion } from '@/components/ui/motion';
import { clock } from '@/platform/clock';
import { secondHandAngle } from './clockHands';
import { RING_COLORS } from './clockLook';

interface SecondHandProps {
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
    <Animated.View style={[styles.layer, turned]}>
      <View style={[styles.hand, { height: length + tail, marginBottom: length - tail }]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  hand: { width: 1.6, borderRadius: 0.8, backgroundColor: RING_COLORS.work },
});
