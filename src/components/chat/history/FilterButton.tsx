import { Pressable, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { type ClassicGlyph, Glyph } from '@/components/ui/glyphs';
import { readableOn, useThemeContext } from '@/components/ui/theme';

interface Props {
  icon: ClassicGlyph;
  /** Left out, the sign stands alone. */
  label?: string;
  /** Something is filtered, or about to be. */
  isLit: boolean;
  isExpanded: boolean;
  onPress: () => void;
}

/** Opens and closes the filters. */
export function FilterButton({ icon, label, isLit, isExpanded, onPress }: Props) {
  const { t } = useLocalization();
  const { button } = useThemeContext().colors;
  const color = isLit ? readableOn(button.primary) : button.searchBarIcon;
  return (
    <Pressable
      role="button"
      aria-label={label ?? t('controls.filter')}
      aria-expanded={isExpanded}
      hitSlop={5}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        label ? styles.wide : styles.square,
        { backgroundColor: isLit ? button.primary : button.secondary },
        pressed && { opacity: 0.7 },
      ]}
    >
      <Glyph name={icon} size={label ? 16 : 18} color={color} />
      {label ? <Text style={[styles.label, { color }]}>{label}</Text> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  square: { width: 38, height: 38, borderRadius: 10 },
  wide: { minHeight: 44, borderRadius: 10, paddingHorizontal: 16 },
  label: { fontSize: 14, fontWeight: '600' },
});
