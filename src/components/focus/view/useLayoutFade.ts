import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { MOTION_DURATION, MOTION_EASING } from '@/components/ui/motion';
import { clock } from '@/platform/clock';

const LEAVE_MS = 160;

interface Options {
  /** The layout that is wanted. */
  immersive: boolean;
  /** The page behind each of the two. */
  colors: { normal: string; immersive: string };
  onShownChange: (immersive: boolean) => void;
}

/** Goes from one layout to the other while nothing is to be seen; one that is wanted back in time never leaves. */
export function useLayoutFade({ immersive, colors, onShownChange }: Options) {
  const [shownImmersive, setShownImmersive] = useState(immersive);
  const opacity = useSharedValue(1);
  const ground = useSharedValue(Number(immersive));

  const aimedAt = useRef(immersive);
  useEffect(() => {
    // The first drawing has nothing to move, and the order would cost it a tenth of its time.
    if (aimedAt.current === immersive) return;
    aimedAt.current = immersive;
    ground.set(withTiming(Number(immersive), { duration: 450, easing: Easing.inOut(Easing.quad) }));
  }, [ground, immersive]);
  useEffect(() => {
    if (immersive === shownImmersive) return;
    opacity.set(withTiming(0, { duration: LEAVE_MS, easing: Easing.in(Easing.quad) }));
    const timer = clock.setTimeout(() => setShownImmersive(immersive), LEAVE_MS);
    return () => {
      clock.clearTimeout(timer);
      opacity.set(withTiming(1, { duration: MOTION_DURATION.enter, easing: MOTION_EASING.enter }));
    };
  }, [opacity, immersive, shownImmersive]);

  const tell = useEffectEvent(onShownChange);
  useEffect(() => tell(shownImmersive), [shownImmersive]);

  const { normal, immersive: zen } = colors;
  return {
    shownImmersive,
    contentStyle: useAnimatedStyle(() => ({ opacity: opacity.value })),
    groundStyle: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(ground.value, [0, 1], [normal, zen]),
    })),
  };
}
