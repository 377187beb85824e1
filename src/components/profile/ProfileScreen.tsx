import { router } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenScroll } from '@/components/ui/screen';
import { SettingsRow, SettingsSection } from '@/components/ui/settings';
import { AccountSummaryCard } from './AccountSummaryCard';

/** Who the user is, and the way to everything about their account. */
export function ProfileScreen() {
  const { t } = useLocalization();
  return (
    <ScreenScroll>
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
    </ScreenScroll>
  );
}
