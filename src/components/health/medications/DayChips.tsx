import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useFormColors } from '@/components/ui/form';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  label: string;
  /** The first is day 1. */
  names: readonly string[];
  chosen: readonly number[];
  onToggle: (day: number) => void;
}

/** Days of a week or of a month, any number of which can be chosen. */
export function DayChips({ label, names, chosen, onToggle }: Props) {
  return (
    <View role="group" aria-label={label} style={styles.days}>
      {names.map((name, index) => (
        <View key={name} style={styles.cell}>
          <DayChip label={name} active={chosen.includes(index + 1)} onPress={() => onToggle(index + 1)} />
        </View>
      ))}
    </View>
  );
}

function DayChip({ label, active, onPress }: { label: string; active: boolean; onPress: () => void }) {
  const { colors } = useThemeContext();
  const { ink, inkText, well } = useFormColors();
  return (
    <Pressable
      role="checkbox"
      aria-checked={active}
      aria-label={label}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [
        styles.chip,
        { backgroundColor: active ? ink : well },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Text
        numberOfLines={1}
        style={[styles.text, { color: active ? inkText : colors.text }, active && { fontWeight: '700' }]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: SPACE.m, paddingBottom: SPACE.m },
  cell: { width: `${100 / 7}%`, alignItems: 'center', paddingVertical: SPACE.xs },
  chip: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: TEXT_SIZE.small, fontWeight: '500' },
});
