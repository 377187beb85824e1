import { router } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenScroll } from '@/components/ui/screen';
import { SettingsRow, SettingsSection } from '@/components/ui/settings';

/** The ways on which the user is told of things, each with a screen of its own. */
export function NotificationsScreen() {
  const { t } = useLocalization();
  return (
    <ScreenScroll>
      <SettingsSection>
        <SettingsRow
          icon="chatbubble-outline"
          label={t('email_notifications.section_in_app')}
          onPress={() => router.push('/in-app-notifications')}
        />
        <SettingsRow
          icon="mail-outline"
          label={t('email_notifications.section_email')}
          onPress={() => router.push('/email-notifications')}
        />
      </SettingsSection>
    </ScreenScroll>
  );
}
