/*
 * Draws a row of coloured dots that share one clock. WhatsNextLoading runs a shared value from 0
 * to 1 over and over while it is mounted, and every Dot works out its own height from that value
 * and its index, so a single animation keeps them in step.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DOODLE_COLORS } from '@/components/ui/doodles';

/**
 * The colours are the React keys as well, so no two may be the same.
 */
const DOTS = [DOODLE_COLORS.terracotta, DOODLE_COLORS.amber, DOODLE_COLORS.sage];

/** Three dots that hop one after the other while something is being thought up. */
export function WhatsNextLoading() {
  const { t } = useLocalization();
  const turn = useSharedValue(0);
  useEffect(() => {
    // A picture that stands still would say that nothing happens.
    const motion = { duration: 1400, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
    // Without reversing, each round jumps from 1 back to 0; Dot takes the time modulo 1, so the
    // jump isn't seen.
    turn.set(withRepeat(withTiming(1, motion), -1, false, undefined, ReduceMotion.Never));
    // The repeat has no end of its own, so unmounting has to stop it.
    return () => cancelAnimation(turn);
  }, [turn]);
  return (
    <View role="progressbar" accessible aria-label={t('common.loading')} style={styles.picture}>
      {DOTS.map((color, index) => (
        <Dot key={color} color={color} index={index} turn={turn} />
      ))}
    </View>
  );
}

function Dot({ color, index, turn }: { color: string; index: number; turn: SharedValue<number> }) {
  const hop = useAnimatedStyle(() => {
    // Each dot runs 0.14 of a round behind the one before, and the added 1 keeps the remainder
    // from going negative: at turn 0.1, dot 0 gets 0.1 and dot 2 gets 0.82.
    const time = (turn.value - index * 0.14 + 1) % 1;
    // The hop is half a sine wave in the first 0.4 of the round, highest at 0.2; after that the
    // dot rests.
    const height = time < 0.4 ? Math.sin((time / 0.4) * Math.PI) : 0;
    return { transform: [{ translateY: -14 * height }] };
  });
  return <Animated.View style={[styles.dot, { backgroundColor: color }, hop]} />;
}

const styles = StyleSheet.create({
  picture: {
    width: 144,
    height: 72,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
  },
  dot: { width: 14, height: 14, borderRadius: 7 },
});
