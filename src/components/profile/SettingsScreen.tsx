import { router } from 'expo-router';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenScroll } from '@/components/ui/screen';
import { SettingsRow, SettingsSection, settingsScreenStyles } from '@/components/ui/settings';
import { useThemeContext } from '@/components/ui/theme';
import { useAuthState } from '@/hooks/account/useAuthState';
import { useLogOut } from '@/hooks/account/useLogOut';
import { AccountSummaryCard } from './AccountSummaryCard';
import { SettingsAboutSections } from './SettingsAboutSections';
import { ThemeToggle } from './ThemeToggle';

/** Everything that the user can set, each row with its current value. */
export function SettingsScreen() {
  const { t, appLanguage, locale } = useLocalization();
  const { isAuthenticated } = useAuthState();
  const language = appLanguage === 'system' ? 'system' : (locale as 'en');
  return (
    <ScreenScroll>
      {isAuthenticated ? <AccountSummaryCard variant="card" style={styles.account} /> : null}
      <SettingsSection title={t('profile.section_appearance')}>
        <SettingsRow icon="contrast-outline" label={t('profile.menu_theme')} right={<ThemeToggle />} />
        <SettingsRow
          icon="language-outline"
          label={t('profile.menu_language')}
          hint={t(`language.${language}`)}
          onPress={() => router.push('/language-settings')}
        />
      </SettingsSection>
      <SettingsAboutSections />
      {isAuthenticated ? <LogOutButton /> : null}
    </ScreenScroll>
  );
}

function LogOutButton() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { isLoading } = useAuthState();
  const { logOut, isLoggingOut } = useLogOut();
  const isResting = isLoading || isLoggingOut;
  return (
    <Pressable
      role="button"
      disabled={isResting}
      onPress={logOut}
      style={({ pressed }) => [
        settingsScreenStyles.logoutButton,
        { backgroundColor: colors.card.background },
        (isResting || pressed) && settingsScreenStyles.buttonDisabled,
      ]}
    >
      <Text style={[settingsScreenStyles.logoutText, { color: colors.status.error }]}>
        {t('profile.btn_logout')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ account: { marginTop: 12 } });
