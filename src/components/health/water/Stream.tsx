import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { SURFACE_COLOR, WATER_COLOR } from './cups';
import type { PourMotion } from './usePour';

const [WIDTH, HEIGHT] = [14, 150];

/** What falls into the big glass, and where it splashes up. */
export function Stream({ motion: { stream } }: { motion: PourMotion }) {
  const falling = useAnimatedStyle(() => {
    const s = stream.get();
    return {
      opacity: Math.min(1, s * 4),
      transform: [
        { translateY: interpolate(s, [0, 1], [-75, 0]) },
        { scaleY: s },
        { scaleX: interpolate(s, [0, 1], [0.55, 1]) },
      ],
    };
  });
  const splashing = useAnimatedStyle(() => ({
    opacity: 0.7 * stream.get(),
    transform: [{ scale: interpolate(stream.get(), [0, 1], [0.5, 1.25]) }],
  }));
  return (
    <View style={styles.layer}>
      <Animated.View style={falling}>
        <Svg width={WIDTH} height={HEIGHT}>
          <Defs>
            <LinearGradient id="stream" x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor="#CDE9FB" />
              <Stop offset="0.5" stopColor={SURFACE_COLOR} />
              <Stop offset="1" stopColor={WATER_COLOR} />
            </LinearGradient>
          </Defs>
          <Rect width={WIDTH} height={HEIGHT} rx={WIDTH / 2} fill="url(#stream)" />
          <Rect x={3} y={6} width={2.5} height={HEIGHT - 12} rx={1.25} fill="#FFFFFF" fillOpacity={0.7} />
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.splash, splashing]} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, top: 18, alignItems: 'center', pointerEvents: 'none' },
  splash: { width: 56, height: 12, marginTop: -8, borderRadius: 28, backgroundColor: '#CDE9FB' },
});
