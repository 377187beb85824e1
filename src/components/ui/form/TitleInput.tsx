import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { useHabitPaper } from './useHabitPaper';

/** What the form's thing is called, in large letters. */
export function TitleInput({ style, ...input }: TextInputProps) {
  const { colors } = useThemeContext();
  const { well } = useHabitPaper();
  return (
    <TextInput
      aria-label={input.placeholder}
      placeholderTextColor={colors.input.placeholder}
      returnKeyType="done"
      {...input}
      style={[styles.field, { color: colors.text, backgroundColor: well }, style]}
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
});
