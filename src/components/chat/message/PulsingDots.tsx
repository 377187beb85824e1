import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useReduceMotion } from '@/components/ui/motion';
import { useThemeContext } from '@/components/ui/theme';

interface PulsingDotsProps {
  size?: number;
  /** The dots stand dim and small, as on a screen that nobody sees. */
  isResting?: boolean;
}

/** Something is being worked on. */
export function PulsingDots({ size = 5, isResting = false }: PulsingDotsProps) {
  return (
    <View style={styles.dots}>
      {DELAYS.map((delay) => (
        <Dot key={delay} delay={delay} size={size} isResting={isResting} />
      ))}
    </View>
  );
}

function Dot({ delay, size, isResting }: Required<PulsingDotsProps> & { delay: number }) {
  const { colors } = useThemeContext();
  const still = useReduceMotion();
  const glow = useSharedValue(0);

  useEffect(() => {
    if (isResting || still) {
      glow.set(still ? 0.5 : 0);
      return;
    }
    const cycle = withSequence(withDelay(delay, withTiming(1, HALF)), withTiming(0, HALF));
    glow.set(withRepeat(cycle, -1));
    return () => cancelAnimation(glow);
  }, [delay, isResting, still, glow]);

  const pulse = useAnimatedStyle(() => ({
    opacity: 0.3 + 0.7 * glow.value,
    transform: [{ scale: 0.8 + 0.4 * glow.value }],
  }));
  const dot = { width: size, height: size, borderRadius: size / 2, backgroundColor: colors.textSecondary };
  return <Animated.View style={[dot, pulse]} />;
}

/** Milliseconds. The wait is a part of every cycle, so that the dots drift apart. */
const DELAYS = [0, 200, 400];
const HALF = { duration: 600 };

const styles = StyleSheet.create({ dots: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
