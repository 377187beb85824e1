import { Text, type TextProps } from 'react-native';
import { TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props extends Omit<TextProps, 'children'> {
  label: string;
}

/** A label whose asterisk, which stands for "has to be filled in", is less loud than the words. */
export function RequiredLabel({ label, ...rest }: Props) {
  const { colors } = useThemeContext();
  const words = withoutAsterisk(label);
  return (
    <Text {...rest}>
      {words}
      {words === label ? null : (
        <Text style={{ fontSize: TEXT_SIZE.tiny, color: colors.textSecondary }}>{' *'}</Text>
      )}
    </Text>
  );
}

export const withoutAsterisk = (label: string): string => label.replace(/\s*\*$/, '');
