import { useCallback, useState } from 'react';
import { Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { shapeWeights } from '@/domain/voice/waveform';

/** The bars of a waveform; their number is that of the first render. */
export function useWave(count: number) {
  const [weights] = useState(() => shapeWeights(count));
  const levels = useSharedValue(weights.map(() => 0));
  const moveTo = useCallback(
    (targets: number[], duration: number) => levels.set(withTiming(targets, { duration, ...MOTION })),
    [levels],
  );
  return { weights, levels, moveTo };
}

/** The bars show what is heard, also to those who want less motion: without it they would flicker. */
const MOTION = { easing: Easing.out(Easing.quad), reduceMotion: ReduceMotion.Never };
