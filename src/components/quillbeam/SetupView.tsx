/*
 * Explains in four numbered steps how to set up the desktop bot, with a link to the download page
 * and one button below. QuillbeamBody uses it in two roles, as a guide to be closed and as the
 * start for making a token, so the button's text, busy state and action all come from outside.
 * Step lays out each line, and WithBoldPart handles the emphasis in the first.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { MainButton } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { ScreenScroll } from '@/components/ui/screen';
import { SPACE, TEXT_SIZE, useInk, useThemeContext } from '@/components/ui/theme';
import { QUILLBEAM_DESKTOP_PATH } from '@/domain/quillbeam/desktopPath';
import { config } from '@/platform/config';
import { openWebPage } from '@/platform/openLink';

/**
 * Leaving out busy counts as false, which suits an action that ends at once, such as closing the
 * guide.
 */
interface Props {
  action: string;
  busy?: boolean;
  onAction: () => void;
}

/** How the desktop bot comes to the user's computer. */
export function SetupView({ action, busy = false, onAction }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  // The address is joined without adding a slash, so exactly one of the two parts has to bring it.
  const openDownload = () => void openWebPage(config.websiteUrl + QUILLBEAM_DESKTOP_PATH);
  return (
    <ScreenScroll contentContainerStyle={styles.page}>
      <Glyph family="rounded" name="desktop-outline" size={56} color={colors.primary} />
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {t('quillbeam.setup_title')}
      </Text>
      <View style={styles.steps}>
        <Step number={1}>
          <WithBoldPart text={t('quillbeam.step1')} />
        </Step>
        <Step number={2}>
          {t('quillbeam.step2_prefix')}
          <Text role="link" onPress={openDownload} style={[styles.bold, { color: ink(colors.primary) }]}>
            {t('quillbeam.step2_link')}
          </Text>
        </Step>
        <Step number={3}>{t('quillbeam.step3')}</Step>
        <Step number={4}>{t('quillbeam.step4')}</Step>
      </View>
      <View style={styles.action}>
        <MainButton text={action} busy={busy} onPress={onAction} />
      </View>
    </ScreenScroll>
  );
}

/**
 * The children sit inside a Text, so they flow on in the same line as the number and take over its
 * size and colour unless they set their own. They should therefore be strings or further Text
 * elements.
 */
function Step({ number, children }: { number: number; children: ReactNode }) {
  const { colors } = useThemeContext();
  return (
    <Text style={[styles.step, { color: colors.textSecondary }]}>
      {`${number}. `}
      {children}
    </Text>
  );
}

/** What stands between double asterisks is bold; without any, the program is named behind the text. */
function WithBoldPart({ text }: { text: string }) {
  const { colors } = useThemeContext();
  // "Get **X** now" splits into "Get ", "X" and " now". "Get **X**" gives an empty third part,
  // which still counts as marked because the test is for undefined. "Get it" gives one part only,
  // so it is shown with a space and the fixed name after it. Parts beyond the third aren't used,
  // so a translation can have one bold passage.
  const [before, bold, after] = text.split('**');
  const isMarked = after !== undefined;
  return (
    <>
      {isMarked ? before : `${text} `}
      <Text style={[styles.bold, { color: colors.text }]}>{isMarked ? bold : 'Claude Code'}</Text>
      {after}
    </>
  );
}

/**
 * The steps stop at a width of 420 to keep the lines readable on wide screens.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: SPACE.xl },
  title: { marginTop: SPACE.l, fontSize: 22, fontWeight: '700', textAlign: 'center' },
  steps: { alignSelf: 'stretch', maxWidth: 420, marginVertical: SPACE.xl, gap: SPACE.m },
  step: { fontSize: TEXT_SIZE.field, lineHeight: 24 },
  bold: { fontWeight: '600' },
  action: { alignSelf: 'stretch' },
});
