import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { clock } from '@/platform/clock';

const COLORS = ['#FFD166', '#FF8FAB', '#7BDFF2', '#B8F2A6', '#C3A6FF', '#FFFFFF'];
const SPARKS = Array.from({ length: 12 }, (_, index) => index);

interface SparkBurstProps {
  /** Of the ring. */
  color: string;
  onDone?: () => void;
}

/** A ring and twelve sparks that fly off a button or a sign; it lies over what it is put into. */
export function SparkBurst({ color, onDone }: SparkBurstProps) {
  const done = useEffectEvent(() => onDone?.());
  useEffect(() => {
    const timer = clock.setTimeout(() => done(), 900);
    return () => clock.clearTimeout(timer);
  }, []);
  const way = useWay(650);
  const ring = useAnimatedStyle(() => ({
    opacity: 0.55 * (1 - way.get()),
    transform: [{ scaleX: 1 + 0.06 * way.get() }, { scaleY: 1 + 0.35 * way.get() }],
  }));
  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.ring, { borderColor: color }, ring]} />
      {SPARKS.map((index) => (
        <Spark key={index} index={index} />
      ))}
    </View>
  );
}

function Spark({ index }: { index: number }) {
  const way = useWay(750, (index % 3) * 30);
  const isOdd = index % 2 === 1;
  const direction = (2 * Math.PI * index) / 12 + (isOdd ? 0.2 : -0.2);
  const distance = isOdd ? 46 : 70;
  const [x, y] = [Math.cos(direction) * distance, Math.sin(direction) * distance * 0.55];
  const size = index % 3 === 0 ? 7 : 5;
  const flown = useAnimatedStyle(() => {
    const p = way.get();
    return {
      opacity: p < 0.15 ? p / 0.15 : 1 - (p - 0.15) / 0.85,
      transform: [
        { translateX: x * p },
        { translateY: y * p },
        { scale: p < 0.3 ? p / 0.3 : 1 - (p - 0.3) * 0.8 },
      ],
    };
  });
  const look = { width: size, height: size, borderRadius: size / 2, backgroundColor: COLORS[index % 6] };
  return <Animated.View style={[styles.spark, look, flown]} />;
}

function useWay(duration: number, delay = 0) {
  const way = useSharedValue(0);
  useEffect(() => {
    way.set(withDelay(delay, withTiming(1, { duration, easing: Easing.out(Easing.cubic) })));
  }, [way, duration, delay]);
  return way;
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: { ...StyleSheet.absoluteFill, borderWidth: 2, borderRadius: 26 },
  spark: { position: 'absolute' },
});
