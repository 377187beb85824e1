import { StyleSheet, type TextInputProps } from 'react-native';
import { formStyles, LimitedInput, useFormColors } from '@/components/ui/form';
import { useThemeContext } from '@/components/ui/theme';

/** With `multiline` it shows several lines. */
export function RitualTextField(props: TextInputProps & { 'aria-label': string }) {
  const { colors } = useThemeContext();
  const { card } = useFormColors();
  return (
    <LimitedInput
      placeholderTextColor={colors.textSecondary}
      {...props}
      style={[
        formStyles.input,
        props.multiline && styles.high,
        { color: colors.text, backgroundColor: card },
      ]}
    />
  );
}

const styles = StyleSheet.create({ high: { minHeight: 132, lineHeight: 23, textAlignVertical: 'top' } });
