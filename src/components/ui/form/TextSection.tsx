import { StyleSheet } from 'react-native';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { GrowingField } from './GrowingField';
import { HabitPaperSection } from './HabitPaperSection';

export interface TextSectionProps {
  label: string;
  placeholder: string;
  value: string;
  maxLength: number;
  onChange: (value: string) => void;
}

/** Room for a longer text, which grows with it. */
export function TextSection({ label, placeholder, value, maxLength, onChange }: TextSectionProps) {
  const { colors } = useThemeContext();
  return (
    <HabitPaperSection title={label}>
      <GrowingField
        maxHeight={280}
        maxLength={maxLength}
        value={value}
        onChangeText={onChange}
        aria-label={label}
        placeholder={placeholder}
        placeholderTextColor={colors.input.placeholder}
        style={[styles.field, { color: colors.text }]}
      />
    </HabitPaperSection>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 112,
    padding: SPACE.l,
    fontSize: TEXT_SIZE.field,
    lineHeight: 23,
    textAlignVertical: 'top',
  },
});
