import { Pressable, StyleSheet, Text } from 'react-native';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';

interface DeleteButtonProps {
  /** Opens the form's own question; the button asks none. */
  onPress: () => void;
  text: string;
  loadingText?: string;
  isLoading?: boolean;
  disabled?: boolean;
}

/** Deletes what a form edits; it stands at the form's foot. */
export function DeleteButton({
  onPress,
  text,
  loadingText,
  isLoading = false,
  disabled = false,
}: DeleteButtonProps) {
  const { colors } = useThemeContext();
  const red = colors.status.error;
  const rests = isLoading || disabled;
  return (
    <Pressable
      role="button"
      aria-busy={isLoading}
      disabled={rests}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { borderColor: red },
        pressed && { opacity: 0.7 },
        rests && { opacity: 0.6 },
      ]}
    >
      {isLoading ? <Spinner size={18} color={red} /> : <Glyph name="trash" size={18} color={red} />}
      <Text style={[styles.text, { color: red }]}>{(isLoading && loadingText) || text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 16,
    padding: 16,
    borderWidth: 1.5,
    borderRadius: 12,
  },
  text: { flexShrink: 1, fontSize: 16, fontWeight: '600', textAlign: 'center' },
});
