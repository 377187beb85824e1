import { Pressable, StyleSheet } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';

interface RetryButtonProps {
  onRetry: () => void;
  isRetrying?: boolean;
  disabled?: boolean;
}

/** Beside a message that could not be sent. */
export function RetryButton({ onRetry, isRetrying = false, disabled = false }: RetryButtonProps) {
  const { t } = useLocalization();
  const isBlocked = disabled || isRetrying;
  return (
    <Pressable
      role="button"
      aria-label={t('common.retry')}
      aria-busy={isRetrying}
      disabled={isBlocked}
      hitSlop={8}
      onPress={onRetry}
      style={({ pressed }) => [styles.button, disabled && styles.disabled, pressed && styles.pressed]}
    >
      {isRetrying ? (
        <Spinner size="small" color="#FFFFFF" />
      ) : (
        <Glyph family="rounded" name="refresh" size={16} color="#FFFFFF" />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FF4757',
    boxShadow: '0 1px 3px rgba(0,0,0,0.2)',
  },
  disabled: { backgroundColor: '#ccc', opacity: 0.5 },
  pressed: { opacity: 0.7 },
});
