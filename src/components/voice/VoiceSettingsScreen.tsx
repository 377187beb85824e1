/*
 * Lets the user pick the transcription mode and switch two further options on or off. Every value
 * is read from the settings store and every touch writes straight back to it, so the screen holds
 * no state of its own and needs no save button. The store's hooks then render it again with the
 * new value.
 */
import { Stack, useRouter } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { Header } from '@/components/ui/header';
import { navigationFallbacks, replaceBackByPolicy } from '@/components/ui/navigation';
import { ScreenScroll } from '@/components/ui/screen';
import {
  SettingsOption,
  SettingsSection,
  SettingsSwitchRow,
  settingsScreenStyles,
} from '@/components/ui/settings';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import {
  useSetVoiceEnableDdc,
  useSetVoiceEnablePunc,
  useSetVoiceTranscriptionMode,
  useVoiceEnableDdc,
  useVoiceEnablePunc,
  useVoiceTranscriptionMode,
} from '@/store/shell/settings';

/**
 * The values as the store keeps them, in the order they are shown. Each one is also part of two
 * translation keys: 'batch' gives voice_settings.mode_batch and voice_settings.mode_batch_desc, so
 * a new mode needs both texts.
 */
const MODES = ['streaming', 'batch'] as const;

/** How the app turns speech into text; each touch counts from the next recording on. */
export function VoiceSettingsScreen({ returnTo }: { returnTo?: string }) {
  const { t } = useLocalization();
  const router = useRouter();
  // The option whose value equals this one is marked as picked, so at most one is marked at a
  // time.
  const mode = useVoiceTranscriptionMode();
  const setMode = useSetVoiceTranscriptionMode();
  const hasPunctuation = useVoiceEnablePunc();
  // This setter and setSmoothed go to their rows as onChange without a wrapper, so they have to
  // take exactly what a row passes on.
  const setPunctuation = useSetVoiceEnablePunc();
  const isSmoothed = useVoiceEnableDdc();
  const setSmoothed = useSetVoiceEnableDdc();
  // Both the route the caller named, which may be undefined, and the fallback for this screen are
  // handed over, so a way out exists even when returnTo is missing.
  const leave = () => replaceBackByPolicy(router, returnTo, navigationFallbacks.voiceSettings);
  // Stack.Screen draws nothing in this place; it sets the header of the current route. The back
  // button is set from in here because leave needs this screen's returnTo.
  return (
    <>
      <Stack.Screen options={{ headerLeft: () => <Header.BackButton onPress={leave} /> }} />
      <ScreenScroll>
        <Introduction />
        <View role="radiogroup" aria-label={t('voice_settings.title')}>
          <SettingsSection>
            {MODES.map((value) => (
              <SettingsOption
                key={value}
                label={t(`voice_settings.mode_${value}`)}
                description={t(`voice_settings.mode_${value}_desc`)}
                isPicked={value === mode}
                onPress={() => setMode(value)}
              />
            ))}
          </SettingsSection>
        </View>
        <SettingsSection title={t('voice_settings.section_advanced')}>
          <SettingsSwitchRow
            icon="text-outline"
            label={t('voice_settings.enable_punc')}
            description={t('voice_settings.enable_punc_desc')}
            value={hasPunctuation}
            onChange={setPunctuation}
          />
          <SettingsSwitchRow
            icon="sparkles-outline"
            label={t('voice_settings.enable_ddc')}
            description={t('voice_settings.enable_ddc_desc')}
            value={isSmoothed}
            onChange={setSmoothed}
          />
        </SettingsSection>
      </ScreenScroll>
    </>
  );
}

/**
 * The card above the options: a title with a microphone and a few lines of text. It takes no props
 * and is a component of its own, so it reads the language and the colours itself.
 */
function Introduction() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // Each text serves as its own React key below, so the lines must differ in every language.
  const lines = [
    t('voice_settings.intro_line_languages'),
    t('voice_settings.intro_line_auto_detect'),
    t('voice_settings.intro_line_dialects'),
  ];
  return (
    <View style={settingsScreenStyles.section}>
      <View
        style={[settingsScreenStyles.card, styles.introduction, { backgroundColor: colors.card.background }]}
      >
        <View style={styles.heading}>
          <Glyph family="rounded" name="mic" size={20} color={colors.primary} />
          <Text style={[styles.title, { color: colors.text }]}>{t('voice_settings.intro_title')}</Text>
        </View>
        {lines.map((line) => (
          <Text key={line} style={[styles.line, { color: colors.textSecondary }]}>
            {line}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * The title takes the width left beside the icon, so a long translation wraps instead of running
 * out of the card.
 */
const styles = StyleSheet.create({
  introduction: { gap: SPACE.xs, padding: SPACE.l },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, marginBottom: SPACE.xs },
  title: { flex: 1, fontSize: TEXT_SIZE.field, fontWeight: '600' },
  line: { fontSize: TEXT_SIZE.small, lineHeight: 19 },
});
