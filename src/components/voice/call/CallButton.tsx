/*
 * Draws a round button with an icon and, if asked, its label below. The same component serves for
 * plain actions and for switches: isActive decides the colours and whether a chosen state is
 * passed on to the Pressable.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { chosenState } from '@/components/ui/keyboard';
import { SPACE, TEXT_SIZE } from '@/components/ui/theme';
import { CALL_PALETTE } from './callStyles';

interface Props {
  icon: RoundedGlyph;
  label: string;
  /** Its label stands below it. */
  isNamed?: boolean;
  /** For a button that is on or off. */
  isActive?: boolean;
  /**
   * Goes before the on and off colours of the circle; the icon's colour still follows isActive.
   */
  color?: string;
  size?: number;
  onPress: () => void;
}

/** One of the round buttons of a call. */
export function CallButton({ icon, label, isNamed, isActive, color, size = 64, onPress }: Props) {
  const backgroundColor = color ?? (isActive ? CALL_PALETTE.controlActive : CALL_PALETTE.control);
  // Half the size as radius makes the square a circle: the default 64 gives 32, with an icon of
  // about 28.
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor };
  // Only undefined leaves the chosen state out. False still sets it, so a switch that is off isn't
  // taken for a plain button.
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...(isActive !== undefined && chosenState(isActive))}
      hitSlop={SPACE.s}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <View style={[styles.circle, circle]}>
        <Glyph
          family="rounded"
          name={icon}
          size={size * 0.44}
          color={isActive ? CALL_PALETTE.controlActiveIcon : CALL_PALETTE.text}
          style={icon === 'call' ? styles.down : undefined}
        />
      </View>
      {isNamed ? (
        <Text numberOfLines={2} style={styles.name}>
          {label}
        </Text>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: SPACE.s },
  circle: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  /** The receiver is put down. */
  down: { transform: [{ rotate: '135deg' }] },
  name: { maxWidth: 96, color: CALL_PALETTE.textSecondary, fontSize: TEXT_SIZE.small, textAlign: 'center' },
});
