import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { MOTION_DURATION, MOTION_EASING } from '@/components/ui/motion';
import { useThemeContext, withAlpha } from '@/components/ui/theme';

/** How many of a task's steps are done. */
export function ProgressBar({ percent, color }: { percent: number; color: string }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const filled = useAnimatedStyle(() => ({
    width: withTiming(`${percent}%`, { duration: MOTION_DURATION.enter, easing: MOTION_EASING.enter }),
  }));
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('focus.subtasks')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.track, { backgroundColor: withAlpha(colors.text, 0x12) }]}
    >
      <Animated.View style={[styles.fill, { backgroundColor: color }, filled]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { height: 4, borderRadius: 2 },
});
