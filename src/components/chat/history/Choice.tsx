import { Pressable, StyleSheet, Text } from 'react-native';
import { RADIUS, useThemeContext, withAlpha } from '@/components/ui/theme';

interface Props {
  label: string;
  isChosen: boolean;
  onPress: () => void;
  /** Faintly filled when it is chosen. */
  isFilled?: boolean;
}

/** One of several values of a filter. */
export function Choice({ label, isChosen, onPress, isFilled = false }: Props) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [
        styles.choice,
        { borderColor: isChosen ? colors.text : withAlpha(colors.textSecondary, 0x40) },
        isChosen && isFilled && { backgroundColor: withAlpha(colors.text, 0x15) },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Text style={[styles.label, { color: isChosen ? colors.text : colors.textSecondary }]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  choice: { borderWidth: 1, borderRadius: RADIUS.pill, paddingHorizontal: 13, paddingVertical: 7 },
  label: { fontSize: 13, fontWeight: '500' },
});
