import { StyleSheet } from 'react-native';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { FormSection } from './FormSection';
import { formStyles } from './formStyles';
import { GrowingField } from './GrowingField';
import { LimitedInput } from './LimitedInput';

export interface TextSectionProps {
  label: string;
  placeholder?: string;
  value: string;
  maxLength: number;
  /** Room for one line only, such as a name. */
  isLine?: boolean;
  onChange: (value: string) => void;
}

/** A text under its title; a longer one has room that grows with it. */
export function TextSection({ label, isLine, onChange, ...text }: TextSectionProps) {
  const { colors } = useThemeContext();
  const field = {
    ...text,
    onChangeText: onChange,
    'aria-label': label,
    placeholderTextColor: colors.input.placeholder,
  };
  return (
    <FormSection title={label}>
      {isLine ? (
        <LimitedInput {...field} returnKeyType="done" style={[formStyles.input, { color: colors.text }]} />
      ) : (
        <GrowingField {...field} maxHeight={280} style={[styles.field, { color: colors.text }]} />
      )}
    </FormSection>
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
