import { Pressable, StyleSheet, Text } from 'react-native';
import { tabStop } from '@/components/ui/keyboard';
import { RADIUS, TEXT_SIZE, useInk, useThemeContext, withAlpha } from '@/components/ui/theme';

interface Props {
  label: string;
  active: boolean;
  /** What the chosen chip is tinted with. */
  color: string;
  onPress: () => void;
  /** One of a group is chosen (radio), or any number of them (checkbox). */
  role?: 'radio' | 'checkbox';
}

/** A choice in the colour of what it is about. */
export function TintedChip({ label, active, color, onPress, role = 'checkbox' }: Props) {
  const { colors } = useThemeContext();
  const ink = useInk();
  return (
    <Pressable
      role={role}
      {...(role === 'radio' && tabStop(active))}
      aria-checked={active}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [
        styles.chip,
        active
          ? { borderColor: color, backgroundColor: withAlpha(color, 0x22) }
          : { borderColor: colors.inputBorder },
        pressed && styles.pressed,
      ]}
    >
      <Text style={[styles.text, { color: active ? ink(color) : colors.textSecondary }]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: RADIUS.pill,
    borderWidth: 1,
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
});
