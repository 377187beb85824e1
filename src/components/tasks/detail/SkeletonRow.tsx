import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  FadeIn,
  FadeOut,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { MOTION_DURATION } from '@/components/ui/motion';
import { useThemeContext, withAlpha } from '@/components/ui/theme';

/** Holds the place of a step that the assistant is thinking of. */
export function SkeletonRow({ index, widthRatio }: { index: number; widthRatio: number }) {
  const { colors } = useThemeContext();
  const pulse = useSharedValue(0);
  useEffect(() => {
    const beat = withTiming(1, { duration: 900, easing: Easing.inOut(Easing.sin) });
    pulse.set(withDelay(180 * index, withRepeat(beat, -1, true)));
    return () => cancelAnimation(pulse);
  }, [pulse, index]);
  const shown = useAnimatedStyle(() => ({ opacity: 0.45 + 0.5 * pulse.get() }));
  const backgroundColor = withAlpha(colors.textSecondary, 0x26);
  return (
    <Animated.View
      entering={FadeIn.delay(90 * index).duration(MOTION_DURATION.enter)}
      exiting={FadeOut.duration(MOTION_DURATION.exit)}
    >
      <Animated.View style={[styles.row, shown]}>
        <View style={[styles.box, { backgroundColor }]} />
        <View style={styles.lines}>
          <View style={[styles.line, { width: `${widthRatio * 100}%`, backgroundColor }]} />
          <View style={[styles.line, { width: `${widthRatio * 55}%`, backgroundColor }]} />
        </View>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingHorizontal: 12 },
  box: { width: 18, height: 18, borderRadius: 4 },
  lines: { flex: 1, gap: 8 },
  line: { height: 10, borderRadius: 5 },
});
