import { Pressable, StyleSheet, Text } from 'react-native';
import { RADIUS, SPACE, TEXT_SIZE, useInk, useThemeContext } from '@/components/ui/theme';
import type { MessageKey } from '@/i18n';
import { failureText } from '@/services/failureText';
import { useLocalization } from './LocalizationProvider';

interface Props {
  failure: unknown;
  /** Said of a failure that has no words of its own. */
  text: MessageKey;
  onRetry: () => void;
}

/** Above what the device still shows: it may be old, as the newest state could not be had. */
export function LoadNote({ failure, text, onRetry }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  if (!failure) return null;
  return (
    <Pressable
      role="button"
      onPress={onRetry}
      style={({ pressed }) => [
        styles.note,
        { backgroundColor: colors.card.background },
        pressed && { opacity: 0.7 },
      ]}
    >
      <Text style={[styles.text, { color: colors.textSecondary }]}>{failureText(failure) || t(text)}</Text>
      <Text style={[styles.retry, { color: ink(colors.tint) }]}>{t('common.retry')}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 44,
    paddingVertical: SPACE.s,
    paddingHorizontal: SPACE.l,
    borderRadius: RADIUS.small,
  },
  text: { flex: 1, fontSize: TEXT_SIZE.small, lineHeight: 18 },
  retry: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
});
