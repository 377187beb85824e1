import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { type ConfettiParticle, createParticles } from './confetti';

export const BURST_DURATION_MS = 1200;
/** In points per second squared. */
const GRAVITY = 1500;

/** One burst of confetti from the lower half of the screen. */
export function ConfettiBurst() {
  const { width, height } = useWindowDimensions();
  const [particles] = useState(createParticles);
  const progress = useSharedValue(0);
  useEffect(() => {
    const steady = { duration: BURST_DURATION_MS, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
    progress.set(withTiming(1, steady));
  }, [progress]);
  return particles.map((particle, place) => (
    <ConfettiPiece
      // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a burst stay the same.
      key={place}
      particle={particle}
      origin={{ x: width / 2, y: height * 0.62 }}
      progress={progress}
    />
  ));
}

interface PieceProps {
  particle: ConfettiParticle;
  origin: { x: number; y: number };
  progress: SharedValue<number>;
}

function ConfettiPiece({ particle, origin, progress }: PieceProps) {
  const { x0, vx, vy, spin, width, height, color, round } = particle;
  const flying = useAnimatedStyle(() => {
    const share = progress.value;
    const seconds = (share * BURST_DURATION_MS) / 1000;
    return {
      opacity: share < 0.7 ? 1 : Math.max(0, 1 - (share - 0.7) / 0.3),
      transform: [
        { translateX: origin.x + x0 + vx * seconds },
        { translateY: origin.y + vy * seconds + 0.5 * GRAVITY * seconds * seconds },
        { rotate: `${spin * seconds}deg` },
        { scale: Math.min(1, share / 0.08) },
      ],
    };
  });
  const shape = round
    ? { width, height: width, borderRadius: width / 2 }
    : { width, height, borderRadius: 2 };
  return <Animated.View style={[styles.piece, shape, { backgroundColor: color }, flying]} />;
}

const styles = StyleSheet.create({ piece: { position: 'absolute', left: 0, top: 0 } });
