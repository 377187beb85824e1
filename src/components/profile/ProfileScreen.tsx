import { router } from 'expo-router';
import { ScrollView } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SettingsRow, SettingsSection, settingsScreenStyles } from '@/components/ui/settings';
import { useThemeContext } from '@/components/ui/theme';
import { AccountSummaryCard } from './AccountSummaryCard';

/** Who the user is, and the way to everything about their account. */
export function ProfileScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <ScrollView
      style={{ backgroundColor: colors.background }}
      contentContainerStyle={settingsScreenStyles.scrollContent}
    >
      <AccountSummaryCard variant="card" />
      <SettingsSection title={t('profile.section_settings')}>
        <SettingsRow
          icon="settings-outline"
          label={t('profile.menu_settings')}
          onPress={() => router.push('/settings')}
        />
        <SettingsRow
          icon="language-outline"
          label={t('profile.menu_language')}
          onPress={() => router.push('/language-settings')}
        />
      </SettingsSection>
    </ScrollView>
  );
}
