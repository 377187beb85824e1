import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Glyph } from '@/components/ui/glyphs';
import { MOTION_DURATION, PressableScale } from '@/components/ui/motion';
import { SUCCESS_GREEN } from './celebrationStyles';

interface Props {
  focusColor: string;
  onPress: () => void;
  isChecked: boolean;
  /** What it ticks off. */
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** A square box that gives way under the finger and fills with green. */
export function AnimatedCheckbox({ focusColor, onPress, isChecked, label, style }: Props) {
  const filled = useSharedValue(Number(isChecked));
  useEffect(() => {
    filled.set(withTiming(Number(isChecked), { duration: MOTION_DURATION.fast }));
  }, [filled, isChecked]);
  const shown = useAnimatedStyle(() => ({ opacity: filled.value }));
  return (
    <PressableScale
      scaleTo={0.8}
      role="checkbox"
      aria-checked={isChecked}
      aria-label={label}
      hitSlop={12}
      onPress={onPress}
      style={[styles.box, { borderColor: isChecked ? SUCCESS_GREEN : focusColor }, style]}
    >
      <Animated.View style={[styles.fill, shown]}>
        <Glyph name="check" size={12} color="#FFFFFF" />
      </Animated.View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  box: { width: 22, height: 22, borderRadius: 6, borderWidth: 2 },
  // Over the border, whose inner edge would else shine through.
  fill: {
    position: 'absolute',
    top: -1,
    left: -1,
    right: -1,
    bottom: -1,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: SUCCESS_GREEN,
  },
});
