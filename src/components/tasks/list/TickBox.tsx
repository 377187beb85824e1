import { StyleSheet } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { Glyph } from '@/components/ui/glyphs';
import { PressableScale, useReduceMotion } from '@/components/ui/motion';
import { FOCUS_INSIDE, RADIUS, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';

interface Props {
  isTicked: boolean;
  /** What it ticks off. */
  label: string;
  onPress: () => void;
}

/** A round box that answers the finger at once. */
export function TickBox({ isTicked, label, onPress }: Props) {
  const { colors } = useThemeContext();
  const isStill = useReduceMotion();
  return (
    <PressableScale
      scaleTo={0.8}
      accessibilityRole="checkbox"
      aria-checked={isTicked}
      accessibilityLabel={label}
      onPress={onPress}
      style={styles.touch}
    >
      <Animated.View
        // A new box for each state, so that it arrives with a little jump.
        key={String(isTicked)}
        entering={isTicked && !isStill ? ZoomIn.springify().damping(14) : undefined}
        style={[
          styles.box,
          isTicked
            ? { backgroundColor: colors.status.success, borderColor: colors.status.success }
            : { borderColor: colors.tabIconDefault },
        ]}
      >
        {isTicked ? <Glyph family="rounded" name="checkmark" size={17} color="#FFFFFF" /> : null}
      </Animated.View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  touch: {
    width: TOUCH_HEIGHT + 4,
    minHeight: TOUCH_HEIGHT,
    borderRadius: RADIUS.small,
    alignItems: 'center',
    justifyContent: 'center',
    ...FOCUS_INSIDE,
  },
  box: {
    width: 25,
    height: 25,
    borderRadius: 13,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
