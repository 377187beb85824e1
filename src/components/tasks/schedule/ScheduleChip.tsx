import { Pressable, StyleSheet, Text, useWindowDimensions } from 'react-native';
import { useFormColors } from '@/components/ui/form';
import { Glyph, type GlyphName } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, useThemeContext, withAlpha } from '@/components/ui/theme';

interface Props {
  icon: GlyphName;
  /** What it sets, for screen readers. */
  label: string;
  text: string;
  isEmpty: boolean;
  /** What is open below sets this. */
  isActive?: boolean;
  /** Takes the room that is left. */
  isWide?: boolean;
  onPress: () => void;
}

/** The day or the time of a task's start or end. */
export function ScheduleChip({ icon, label, text, isEmpty, isActive = false, isWide, onPress }: Props) {
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  const { blue } = colors.accent;
  const isNarrow = useWindowDimensions().width < 375;
  const color = isActive ? blue : isEmpty ? colors.textSecondary : colors.text;
  return (
    <Pressable
      role="button"
      aria-label={`${label}: ${text}`}
      aria-pressed={isActive}
      onPress={onPress}
      style={({ pressed }) => [
        styles.chip,
        isWide ? styles.wide : styles.time,
        {
          backgroundColor: isActive ? withAlpha(blue, 0x18) : well,
          borderColor: isActive ? blue : 'transparent',
        },
        pressed && { opacity: 0.6 },
      ]}
    >
      {isNarrow ? null : <Glyph name={icon} size={13} color={isActive ? blue : colors.textSecondary} />}
      <Text numberOfLines={3} style={[styles.text, { color }]}>
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: 40,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
  time: { justifyContent: 'center' },
  wide: { flex: 1, paddingRight: SPACE.s },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 17, fontWeight: '500', fontVariant: ['tabular-nums'] },
});
