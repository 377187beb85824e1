import { StyleSheet, View } from 'react-native';
import { SPACE } from '@/components/ui/theme';
import { Chip } from './Chip';

interface Props<Value> {
  label: string;
  choices: { value: Value; text: string }[];
  value: Value | null;
  onChange: (value: Value) => void;
}

/** One of a few short words or numbers. */
export function ChipField<Value extends string | number>({ label, choices, value, onChange }: Props<Value>) {
  const hasChoice = choices.some((choice) => choice.value === value);
  return (
    <View role="radiogroup" aria-label={label} style={styles.chips}>
      {choices.map((choice, place) => (
        <Chip
          key={choice.value}
          look="ink"
          text={choice.text}
          selected={choice.value === value}
          isTabStop={choice.value === value || (!hasChoice && place === 0)}
          onPress={() => onChange(choice.value)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s, padding: SPACE.l },
});
