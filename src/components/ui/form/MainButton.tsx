import { Pressable, StyleSheet, Text } from 'react-native';
import { Spinner } from '@/components/shell/Spinner';
import { RADIUS, SPACE } from '@/components/ui/theme';
import { useFormColors } from './useFormColors';

interface MainButtonProps {
  text: string;
  onPress: () => void;
  /** Left out, ink. */
  color?: string;
  /** Its work runs. */
  busy: boolean;
  /** Drawn faintly. */
  disabled?: boolean;
}

/** What a form is there for, at its foot. */
export function MainButton({ text, onPress, color, busy, disabled = false }: MainButtonProps) {
  const { ink, inkText } = useFormColors();
  return (
    <Pressable
      role="button"
      aria-busy={busy}
      disabled={busy || disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: color ?? ink },
        busy && { opacity: 0.6 },
        disabled && { opacity: 0.4 },
        pressed && { opacity: 0.8 },
      ]}
    >
      {busy ? <Spinner size={18} color={inkText} /> : null}
      <Text style={[styles.text, { color: inkText }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: 54,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    borderRadius: RADIUS.pill,
  },
  text: { flexShrink: 1, fontSize: 17, fontWeight: '600', textAlign: 'center' },
});
