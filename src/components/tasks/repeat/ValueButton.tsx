import { Pressable, Text } from 'react-native';
import { useFormColors } from '@/components/ui/form';
import { Glyph, type GlyphName } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { styles } from './styles';

interface Props {
  text: string;
  icon?: GlyphName;
  /** Nothing is chosen yet. */
  isEmpty?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** Shows a value and opens what changes it. */
export function ValueButton({ text, icon, isEmpty, disabled, onPress }: Props) {
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.value,
        { backgroundColor: well },
        disabled && { opacity: 0.5 },
        pressed && { opacity: 0.6 },
      ]}
    >
      {icon ? <Glyph name={icon} size={14} color={colors.textSecondary} /> : null}
      <Text style={[styles.valueText, { color: isEmpty ? colors.textSecondary : colors.text }]}>{text}</Text>
      <Glyph name="chevron-down" size={10} color={colors.textSecondary} />
    </Pressable>
  );
}
