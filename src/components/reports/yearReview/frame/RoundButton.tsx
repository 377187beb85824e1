import { StyleSheet } from 'react-native';
import { Glyph, type GlyphName } from '@/components/ui/glyphs';
import { PressableScale } from '@/components/ui/motion';

interface RoundButtonProps {
  label: string;
  glyph: GlyphName;
  size: number;
  color: string;
  /** Whether what it switches is on. */
  pressed?: boolean;
  onPress: () => void;
}

/** Lies over the story. */
export function RoundButton({ label, glyph, size, color, pressed, onPress }: RoundButtonProps) {
  return (
    <PressableScale
      role="button"
      aria-label={label}
      aria-pressed={pressed}
      hitSlop={6}
      onPress={onPress}
      style={styles.button}
    >
      <Glyph name={glyph} size={size} color={color} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(45, 42, 38, 0.08)',
  },
});
