import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const BAND = 120;

/** A gleam that runs over a button again and again. */
export function Shimmer({ width }: { width: number }) {
  const offset = useSharedValue(-BAND);
  useEffect(() => {
    if (width === 0) return;
    const sweep = withTiming(width, { duration: 1300, easing: Easing.inOut(Easing.cubic) });
    offset.set(-BAND);
    offset.set(withRepeat(withSequence(sweep, withDelay(250, withTiming(-BAND, { duration: 0 }))), -1));
    return () => cancelAnimation(offset);
  }, [width, offset]);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return (
    <View style={styles.clip}>
      <Animated.View style={[styles.band, moved]}>
        <LinearGradient
          colors={['rgba(255,255,255,0)', 'rgba(255,255,255,0.35)', 'rgba(255,255,255,0)']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { ...StyleSheet.absoluteFill, pointerEvents: 'none', overflow: 'hidden', borderRadius: 26 },
  band: { width: BAND, height: '100%' },
});
