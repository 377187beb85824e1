/*
 * Draws a plain word as a button, without background or border and in the secondary text colour.
 * It holds no state and has no busy or disabled form, so a caller who needs either must handle
 * that in onPress.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';

/** The lesser of two things to do, below the main button. */
export function TextButton({ text, onPress }: { text: string; onPress: () => void }) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && { opacity: 0.6 }]}
    >
      <Text style={[styles.text, { color: colors.textSecondary }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: TOUCH_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: TEXT_SIZE.body, fontWeight: '600', textAlign: 'center' },
});
