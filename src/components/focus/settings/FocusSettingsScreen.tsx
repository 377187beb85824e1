import { Stack, useRouter } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Header } from '@/components/ui/header';
import { navigationFallbacks, replaceBackByPolicy } from '@/components/ui/navigation';
import { ScreenScroll } from '@/components/ui/screen';
import { SettingsSection, SettingsSwitchRow } from '@/components/ui/settings';
import type { FocusSettings } from '@/domain/settings/appSettings';
import {
  useFocusBackgroundAudioSettings,
  useFocusSettings,
  useSetFocusBackgroundAudioSettings,
  useSetFocusSettings,
} from '@/store/shell/settings';
import { AmbientChoice } from './AmbientChoice';
import { FocusFigures } from './FocusFigures';

/** What the user has focused so far, and how every focus timer behaves. */
export function FocusSettingsScreen({ returnTo }: { returnTo?: string }) {
  const { t } = useLocalization();
  const router = useRouter();
  const settings = useFocusSettings();
  const setSettings = useSetFocusSettings();
  const { enabled } = useFocusBackgroundAudioSettings();
  const setAudio = useSetFocusBackgroundAudioSettings();
  const switchOf = (name: keyof FocusSettings) => ({
    label: t(`focus.settings.${ROWS[name].text}`),
    description: t(`focus.settings.${ROWS[name].text}_desc`),
    icon: ROWS[name].icon,
    value: settings[name],
    onChange: (value: boolean) => void setSettings({ [name]: value }),
  });
  const leave = () => replaceBackByPolicy(router, returnTo, navigationFallbacks.focusSettings);
  return (
    <>
      <Stack.Screen options={{ headerLeft: () => <Header.BackButton onPress={leave} /> }} />
      <ScreenScroll>
        <FocusFigures />
        <SettingsSection title={t('focus.settings.settings_section')}>
          <SettingsSwitchRow {...switchOf('autoStartBreaks')} />
          <SettingsSwitchRow {...switchOf('autoStartFocus')} />
          <SettingsSwitchRow {...switchOf('soundEnabled')} />
          <SettingsSwitchRow
            icon="musical-notes-outline"
            label={t('focus.settings.background_audio')}
            description={t('focus.settings.background_audio_desc')}
            value={enabled}
            onChange={(value) => setAudio({ enabled: value })}
          />
          <AmbientChoice />
          <SettingsSwitchRow {...switchOf('vibrationEnabled')} />
        </SettingsSection>
      </ScreenScroll>
    </>
  );
}

const ROWS = {
  autoStartBreaks: { text: 'auto_start_breaks', icon: 'play-circle-outline' },
  autoStartFocus: { text: 'auto_start_focus', icon: 'time-outline' },
  soundEnabled: { text: 'sound_enabled', icon: 'volume-high-outline' },
  vibrationEnabled: { text: 'vibration_enabled', icon: 'pulse-outline' },
} as const;
