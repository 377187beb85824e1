import { StyleSheet, type TextInputProps, useWindowDimensions } from 'react-native';
import { fittingSize, SPACE, useThemeContext } from '@/components/ui/theme';
import { LimitedInput } from './LimitedInput';
import { useFormColors } from './useFormColors';

/** What the form's thing is called, in large letters. */
export function TitleInput({ style, ...input }: TextInputProps) {
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  const { width } = useWindowDimensions();
  const { value, placeholder = '' } = input;
  return (
    <LimitedInput
      aria-label={placeholder}
      placeholderTextColor={colors.input.placeholder}
      returnKeyType="done"
      {...input}
      style={[
        styles.field,
        { color: colors.text, backgroundColor: well },
        // The example is longer than most names.
        !value && { fontSize: fittingSize(placeholder, width - BESIDE, SIZE, SMALLEST) },
        style,
      ]}
    />
  );
}

const SIZE = 18;
const SMALLEST = 10;
/** Between the edges of the screen and the text. */
const BESIDE = 88;

const styles = StyleSheet.create({
  field: {
    alignSelf: 'stretch',
    minHeight: 50,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    borderRadius: 16,
    fontSize: SIZE,
    fontWeight: '600',
    textAlign: 'center',
  },
});
