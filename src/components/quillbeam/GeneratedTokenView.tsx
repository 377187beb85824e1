/*
 * Presents a fresh token under a success mark, with TokenField doing the showing and copying, and
 * one button to leave. It keeps no state: QuillbeamBody shows it for as long as it is given a new
 * token, and onDone leads to the caller clearing that token, which takes this view away.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { MainButton } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { ScreenScroll } from '@/components/ui/screen';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { TokenField } from './TokenField';

/** A token that was just made, for the user to take to their desktop. */
export function GeneratedTokenView({ token, onDone }: { token: string; onDone: () => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // The button is never busy, since onDone has nothing here to wait for.
  return (
    <ScreenScroll contentContainerStyle={styles.page}>
      <Glyph family="rounded" name="checkmark-circle" size={56} color={colors.status.success} />
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {t('quillbeam.token_generated')}
      </Text>
      <Text style={[styles.text, { color: colors.textSecondary }]}>
        {t('quillbeam.token_generated_desc')}
      </Text>
      <TokenField token={token} />
      <View style={styles.action}>
        <MainButton text={t('quillbeam.done')} busy={false} onPress={onDone} />
      </View>
    </ScreenScroll>
  );
}

/**
 * With flexGrow the page fills the screen and is centred when it is short, yet can still grow past
 * the screen and scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SPACE.m, padding: SPACE.xl },
  title: { fontSize: 22, fontWeight: '700', textAlign: 'center' },
  text: { marginBottom: SPACE.m, fontSize: TEXT_SIZE.field, lineHeight: 24, textAlign: 'center' },
  action: { alignSelf: 'stretch', marginTop: SPACE.m },
});
