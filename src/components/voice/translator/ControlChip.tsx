import { Pressable, StyleSheet, Text } from 'react-native';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  text?: string;
  /** For a chip that shows only its icon, or whose text says too little. */
  label?: string;
  icon?: RoundedGlyph;
  isDisabled?: boolean;
  /** Leads to a choice. */
  opens?: boolean;
  onPress: () => void;
}

/** A small button of the translator. */
export function ControlChip({ text, label, icon, isDisabled = false, opens, onPress }: Props) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isDisabled}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [
        styles.chip,
        { backgroundColor: colors.card.background },
        pressed && styles.pressed,
        isDisabled && styles.disabled,
      ]}
    >
      {icon ? <Glyph family="rounded" name={icon} size={16} color={colors.text} /> : null}
      {text ? <Text style={[styles.text, { color: colors.text }]}>{text}</Text> : null}
      {opens ? <Glyph family="rounded" name="chevron-down" size={14} color={colors.textSecondary} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 40,
    minWidth: 40,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.xs,
    borderRadius: RADIUS.paper,
  },
  text: { flexShrink: 1, fontSize: TEXT_SIZE.body, fontWeight: '500', textAlign: 'center' },
  pressed: { opacity: 0.6 },
  disabled: { opacity: 0.4 },
});
