/*
 * Shows a token in a bordered box beside a button that copies it and confirms this with a toast.
 * The token is only passed through from the caller: nothing is fetched, changed or stored here, so
 * the same field serves the view of a fresh token and the dialog for the present one.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { MONOSPACE } from '@/components/ui/markdown/markdownStyles';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { copyText } from '@/platform/clipboard';

/** The token that links the desktop, to be copied. */
export function TokenField({ token }: { token: string }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { showSuccess } = useToast();
  // The toast depends on what copyText resolves to, so success is reported only after the copying
  // is done and has worked.
  const copy = async () => {
    if (await copyText(token)) showSuccess(t('quillbeam.copied'), t('quillbeam.copied_desc'));
  };
  // The text is selectable too, which leaves a way to copy by hand.
  return (
    <View style={styles.field}>
      <Text style={[styles.label, { color: colors.textSecondary }]}>{t('quillbeam.device_token')}</Text>
      <View style={[styles.box, { borderColor: colors.border, backgroundColor: colors.card.background }]}>
        <Text selectable style={[styles.token, { color: colors.text }]}>
          {token}
        </Text>
        <Pressable
          role="button"
          aria-label={t('chat.copy_message')}
          onPress={() => void copy()}
          style={({ pressed }) => [styles.copy, pressed && { opacity: 0.6 }]}
        >
          <Glyph family="rounded" name="copy-outline" size={20} color={colors.primary} />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * A minWidth of 0 lets a long unbroken token shrink and wrap within the box instead of pushing the
 * copy button out. That button has a fixed square size, so it stays easy to hit beside a token of
 * several lines.
 */
const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', gap: SPACE.xs },
  label: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: SPACE.m,
    borderWidth: 1,
    borderRadius: RADIUS.small,
  },
  token: { flex: 1, minWidth: 0, paddingVertical: SPACE.m, fontFamily: MONOSPACE, fontSize: TEXT_SIZE.body },
  copy: { width: TOUCH_HEIGHT, height: TOUCH_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
