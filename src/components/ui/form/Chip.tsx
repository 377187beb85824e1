import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Glyph, type GlyphName } from '@/components/ui/glyphs';
import { tabStop } from '@/components/ui/keyboard';
import { RADIUS, SPACE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { useFormColors } from './useFormColors';

export interface ChipProps {
  text: string;
  icon?: GlyphName;
  selected: boolean;
  /** What the chosen one is filled with; a tinted one has an edge, too. */
  look?: 'accent' | 'ink' | 'tinted';
  onPress: () => void;
  /** One of a group is chosen (radio), or any number of them (checkbox). */
  role?: 'radio' | 'checkbox';
  /** Of a group that can do without a choice: the Tab key stops at its first chip. */
  isTabStop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One choice of a few that stand side by side. */
export function Chip({
  text,
  icon,
  selected,
  look = 'accent',
  onPress,
  role = 'radio',
  isTabStop = selected,
  style,
}: ChipProps) {
  const { colors } = useThemeContext();
  const { ink, inkText, well } = useFormColors();
  const accent = colors.primary;
  const chosen = {
    accent: { backgroundColor: accent },
    ink: { backgroundColor: ink },
    tinted: { backgroundColor: withAlpha(accent, 0x1a), borderColor: accent },
  }[look];
  const color = selected && look !== 'tinted' ? inkText : colors.text;
  return (
    <Pressable
      role={role}
      {...(role === 'radio' && tabStop(isTabStop))}
      aria-checked={selected}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [
        styles.chip,
        selected ? chosen : { backgroundColor: well },
        pressed && { opacity: 0.6 },
        style,
      ]}
    >
      {icon ? <Glyph name={icon} size={13} color={selected ? color : colors.textSecondary} /> : null}
      <Text style={[styles.text, { color }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 38,
    paddingHorizontal: 13,
    paddingVertical: SPACE.s,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: RADIUS.pill,
  },
  text: { fontSize: 14, fontWeight: '500' },
});
