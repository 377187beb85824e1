import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { adjustable } from '@/components/ui/keyboard';
import { RADIUS, TOUCH_HEIGHT, useThemeContext, withAlpha } from '@/components/ui/theme';
import { type SliderRange, valueAfter } from './sliderRules';
import { THUMB, useSlider } from './useSlider';

interface SliderProps extends SliderRange {
  label: string;
  /** What a screen reader says for the value. */
  valueText?: string;
  value: number;
  /** Each new value, also while the finger still moves; what the caller doesn't keep is gone once it lets go. */
  onChange?: (value: number) => void;
  /** The value that the finger, a key or a screen reader leaves behind. */
  onRelease?: (value: number) => void;
  disabled?: boolean;
  /** Of the thumb and the way up to it. */
  color?: string;
  /** Of the way up to the thumb, where that has a colour of its own. */
  filledColor?: string;
}

/** Sets a number by a drag, a tap, the arrow keys or a screen reader's gestures. */
export function Slider({ label, valueText, value, min, max, step, disabled = false, ...props }: SliderProps) {
  const { colors } = useThemeContext();
  const range = { min, max, step };
  const { onChange, onRelease, color = colors.button.ink, filledColor = color } = props;
  const { gesture, measure, filled, thumb } = useSlider({ value, range, disabled, onChange, onRelease });
  const stepBy = (steps: number) => {
    const next = valueAfter(value, steps, range);
    if (disabled || next === value) return;
    onChange?.(next);
    onRelease?.(next);
  };
  return (
    // The keys are heard out here, because the gestures would take Enter for a finger in their middle.
    <View
      {...adjustable({ label, value, valueText, min, max, disabled, onStep: stepBy })}
      style={[styles.slider, disabled && styles.disabled]}
    >
      <GestureDetector gesture={gesture} touchAction="pan-y" userSelect="none">
        <View collapsable={false} onLayout={measure} style={styles.room}>
          <View style={[styles.track, { backgroundColor: withAlpha(colors.text, 0x1a) }]}>
            <Animated.View style={[styles.filled, { backgroundColor: filledColor }, filled]} />
          </View>
          <Animated.View style={[styles.thumb, { backgroundColor: color }, thumb]} />
        </View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: TOUCH_HEIGHT, borderRadius: RADIUS.small },
  disabled: { opacity: 0.5 },
  room: { flex: 1, justifyContent: 'center' },
  track: { height: 6, marginHorizontal: THUMB / 2, borderRadius: 3, overflow: 'hidden' },
  filled: { ...StyleSheet.absoluteFill, borderRadius: 3 },
  thumb: {
    position: 'absolute',
    left: 0,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)',
  },
});
