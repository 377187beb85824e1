import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';

interface GlassButtonProps {
  onPress: () => void;
  label?: string;
  /** How many the label may take. */
  lines?: number;
  icon?: RoundedGlyph;
  trailingIcon?: RoundedGlyph;
  /** Filled for the main action, clear for the others. */
  variant?: 'prominent' | 'regular';
  round?: boolean;
  size?: 'large' | 'medium';
  tintColor?: string;
  onTintColor?: string;
  textColor?: string;
  fallbackBg?: string;
  colorScheme?: 'light' | 'dark';
  disabled?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  fallbackStyle?: StyleProp<ViewStyle>;
}

const SIZES = { large: { height: 56, fontSize: 17 }, medium: { height: 44, fontSize: 15 } };

/** A pill, or a circle, for the paper-and-ink screens. */
export function GlassButton({
  onPress,
  label,
  lines = 1,
  icon,
  trailingIcon,
  variant = 'prominent',
  round = false,
  size = 'large',
  tintColor,
  onTintColor,
  textColor,
  fallbackBg = 'transparent',
  disabled = false,
  accessibilityLabel = label,
  style,
  fallbackStyle,
}: GlassButtonProps) {
  const { height, fontSize } = SIZES[size];
  const isProminent = variant === 'prominent';
  const color = isProminent ? onTintColor : textColor;
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        {
          minHeight: height,
          borderRadius: height / 2,
          backgroundColor: isProminent ? tintColor : fallbackBg,
        },
        round ? { width: height } : styles.pill,
        pressed && styles.pressed,
        disabled && styles.disabled,
        style,
        fallbackStyle,
      ]}
    >
      {icon ? <Glyph family="rounded" name={icon} size={round ? 20 : 18} color={color} /> : null}
      {label ? (
        <Text numberOfLines={lines} style={[styles.label, { fontSize, color }]}>
          {label}
        </Text>
      ) : null}
      {trailingIcon ? <Glyph family="rounded" name={trailingIcon} size={14} color={color} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  pill: { paddingHorizontal: 18 },
  label: { fontWeight: '600', flexShrink: 1 },
  pressed: { opacity: 0.85 },
  disabled: { opacity: 0.5 },
});
