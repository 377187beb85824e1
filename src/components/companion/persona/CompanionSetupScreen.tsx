/*
 * Lets the user name the companion and give it a picture on one page, with nothing that has to be
 * filled in. The name's state lives in useFirstName and is passed whole to NameField, while
 * useLookUpload's state goes to LookButton. Every handler here commits the name first, so that a
 * name still being typed isn't left behind by closing the page or choosing a photo.
 */
import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { MainButton } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { ScreenScroll } from '@/components/ui/screen';
import { SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { useFirstName } from '@/hooks/companion/useFirstName';
import { useLookUpload } from '@/hooks/companion/useLookUpload';
import { refreshUser } from '@/services/auth/refreshUser';
import { LookButton } from './LookButton';
import { NameField } from './NameField';

/** Introduces the companion to somebody who has given it neither a name nor a look. */
export function CompanionSetupScreen() {
  const router = useRouter();
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // The page draws its own cross and foot, so it adds the safe-area insets to their padding
  // itself.
  const { top, bottom } = useSafeAreaInsets();
  const name = useFirstName();
  // The rest of the hook's result is spread into LookButton, so the names the hook returns must
  // match that component's props, isUploading and preview.
  const { upload, ...look } = useLookUpload(refreshUser);

  // Serves both the cross and the main button, so closing keeps the name just as finishing does.
  // The commit isn't awaited, and a slow save doesn't hold up the way out.
  const leave = () => {
    void name.commit();
    // There may be no screen to go back to, for instance when this one was opened first. Replacing
    // then puts the chat in its place, so going back from the chat doesn't return here.
    if (router.canGoBack()) router.back();
    else router.replace('/(app)/(chat)/chat');
  };
  const changeLook = () => {
    void name.commit();
    void upload();
  };
  // Picks the translation keys below: during an upload they become companion.setup.uploading_title
  // and companion.setup.uploading_desc. Both states therefore need both keys.
  const state = look.isUploading ? 'uploading' : 'welcome';
  return (
    <View style={[styles.page, { backgroundColor: colors.background, paddingTop: top + SPACE.s }]}>
      <Pressable
        role="button"
        aria-label={t('common.close')}
        hitSlop={12}
        onPress={leave}
        style={({ pressed }) => [styles.cross, pressed && { opacity: 0.6 }]}
      >
        <Glyph family="rounded" name="close" size={26} color={colors.text} />
      </Pressable>
      <ScreenScroll contentContainerStyle={styles.content}>
        <LookButton {...look} showGlow onPress={changeLook} />
        <NameField name={name} />
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          {t(`companion.setup.${state}_title`)}
        </Text>
        <Text style={[styles.text, { color: colors.textSecondary }]}>
          {t(`companion.setup.${state}_desc`)}
        </Text>
      </ScreenScroll>
      <View style={[styles.foot, { paddingBottom: bottom + 56 }]}>
        <MainButton text={t('companion.setup.done_cta')} color={colors.tint} busy={false} onPress={leave} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cross: {
    width: TOUCH_HEIGHT,
    height: TOUCH_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
    marginRight: SPACE.s,
  },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: SPACE.xl, paddingTop: SPACE.l },
  title: { marginTop: SPACE.l, fontSize: 24, fontWeight: '700', textAlign: 'center' },
  text: { marginTop: SPACE.m, fontSize: TEXT_SIZE.field, lineHeight: 24, textAlign: 'center' },
  foot: { paddingHorizontal: SPACE.xl, paddingTop: SPACE.m },
});
