import { StyleSheet, TextInput } from 'react-native';
import { useHabitPaper } from '@/components/ui/form';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { TITLE_LENGTH } from '@/domain/goals/goal';

interface Props {
  value: string;
  placeholder: string;
  autoFocus: boolean;
  onChange: (value: string) => void;
}

export function TitleField({ value, placeholder, autoFocus, onChange }: Props) {
  const { colors } = useThemeContext();
  const paper = useHabitPaper();
  return (
    <TextInput
      value={value}
      onChangeText={onChange}
      autoFocus={autoFocus}
      maxLength={TITLE_LENGTH}
      aria-label={placeholder}
      placeholder={placeholder}
      placeholderTextColor={colors.input.placeholder}
      returnKeyType="done"
      style={[styles.field, !value && styles.empty, { color: colors.text, backgroundColor: paper.well }]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    alignSelf: 'stretch',
    minHeight: 50,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    borderRadius: 16,
    fontSize: 18,
    fontWeight: '600',
    textAlign: 'center',
  },
  // A whole question has to fit into it.
  empty: { fontSize: TEXT_SIZE.body, fontWeight: '500' },
});
