import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';

interface Props {
  name: RoundedGlyph;
  color: string;
  label?: string;
  onPress?: () => void;
}

/** The button at the end of a text field; it answers a press with a short pulse. */
export function PulsingIcon({ name, color, label, onPress }: Props) {
  const scale = useSharedValue(1);
  const pulse = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  const press = () => {
    scale.set(withSequence(withTiming(0.7, STEP), withTiming(1, STEP)));
    onPress?.();
  };
  return (
    <Pressable role="button" aria-label={label} hitSlop={12} onPress={press} style={styles.button}>
      <Animated.View style={pulse}>
        <Glyph family="rounded" name={name} size={20} color={color} />
      </Animated.View>
    </Pressable>
  );
}

const STEP = { duration: 80 };

const styles = StyleSheet.create({ button: { marginLeft: 8, padding: 4 } });
