/*
 * Renders two groups of settings rows: one leads to the about and changelog screens and starts the
 * update check, the other switches the debug mode. The state lives in the update hook and the
 * debug store, so the rows just mirror it and call back into it. OnOff draws the state of the
 * switch.
 */
import { router } from 'expo-router';
import { Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { SettingsRow, SettingsSection, settingsScreenStyles } from '@/components/ui/settings';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import { useDebugStore } from '@/store/shell/debug';
import { useUpdateCheck } from './useUpdateCheck';

/** What concerns the app itself: its version, and the log that helps to find faults. */
export function SettingsAboutSections() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // While a check runs, isChecking both puts a spinner in the row and disables it, so a second tap
  // cannot start another check.
  const { isChecking, checkForUpdate } = useUpdateCheck();
  // One row serves both directions: its press calls disable while the mode is on and enable while
  // it is off.
  const { isEnabled, enable, disable } = useDebugStore();
  return (
    <>
      <SettingsSection title={t('profile.menu_about')}>
        <SettingsRow
          icon="information-circle-outline"
          label={t('profile.menu_about')}
          onPress={() => router.push('/about')}
        />
        <SettingsRow
          icon="document-text-outline"
          label={t('profile.menu_changelog')}
          onPress={() => router.push('/changelog')}
        />
        <SettingsRow
          icon="refresh-outline"
          label={t('profile.menu_check_update')}
          right={isChecking ? <Spinner size="small" color={colors.textSecondary} /> : undefined}
          disabled={isChecking}
          onPress={checkForUpdate}
        />
      </SettingsSection>
      <SettingsSection title={t('profile.section_developer')}>
        <SettingsRow
          icon="bug-outline"
          label={t('profile.menu_debug_mode')}
          right={<OnOff isOn={isEnabled} />}
          onPress={isEnabled ? disable : enable}
        />
      </SettingsSection>
    </>
  );
}

/**
 * Shows the state as colour and as a word, so it can be read without telling the colours apart. It
 * takes no presses; the row around it does.
 */
function OnOff({ isOn }: { isOn: boolean }) {
  const { colors } = useThemeContext();
  // Off is the secondary text colour at 0x66 of 0xff, which is 40 percent.
  const dot = isOn ? colors.status.success : withAlpha(colors.textSecondary, 0x66);
  return (
    <View style={settingsScreenStyles.rowRight}>
      <View style={[settingsScreenStyles.statusDot, { backgroundColor: dot }]} />
      <Text style={[settingsScreenStyles.rowHint, { color: colors.textSecondary }]}>
        {isOn ? 'ON' : 'OFF'}
      </Text>
    </View>
  );
}
