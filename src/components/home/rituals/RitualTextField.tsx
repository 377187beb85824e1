import { StyleSheet, type TextInputProps } from 'react-native';
import { habitPaperStyles, LimitedInput, useHabitPaper } from '@/components/ui/form';
import { useThemeContext } from '@/components/ui/theme';

/** With `multiline` it shows several lines. */
export function RitualTextField(props: TextInputProps & { 'aria-label': string }) {
  const { colors } = useThemeContext();
  const { card } = useHabitPaper();
  return (
    <LimitedInput
      placeholderTextColor={colors.textSecondary}
      {...props}
      style={[
        habitPaperStyles.input,
        props.multiline && styles.high,
        { color: colors.text, backgroundColor: card },
      ]}
    />
  );
}

const styles = StyleSheet.create({ high: { minHeight: 132, lineHeight: 23, textAlignVertical: 'top' } });
