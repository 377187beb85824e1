import { Pressable, StyleSheet } from 'react-native';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, useThemeContext } from '@/components/ui/theme';
import type { HeaderButtonProps } from './types';

/** The square button that all buttons of a header are made of. */
export function HeaderButton({
  onPress,
  icon,
  iconFamily = 'classic',
  size = 22,
  color,
  disabled,
  testID,
  children,
  style,
  accessibilityLabel,
}: HeaderButtonProps) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [headerStyles.box, style, pressed && headerStyles.pressed]}
    >
      {children ??
        (icon ? <Glyph family={iconFamily} name={icon} size={size} color={color ?? colors.icon} /> : null)}
    </Pressable>
  );
}

export const headerStyles = StyleSheet.create({
  box: {
    width: 40,
    height: 40,
    borderRadius: RADIUS.button,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
});
