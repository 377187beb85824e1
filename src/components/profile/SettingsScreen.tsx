/*
 * Builds the settings list out of sections, most of whose rows open a screen of their own and show
 * the present value as a hint. Being signed in decides which sections and rows appear, and the
 * translator row further depends on the user's email. The values come straight from the settings
 * store, so a change made on another screen shows here without being passed back. The time zone
 * reminder hangs at the end of the list but opens as a dialog.
 */
import { type Href, router, useIsFocused } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OnceOpened } from '@/components/shell/OnceOpened';
import { withReturnTo } from '@/components/ui/navigation';
import { useScrollEnd } from '@/components/ui/screen';
import {
  SettingsChevron,
  SettingsRow,
  SettingsSection,
  settingsScreenStyles,
} from '@/components/ui/settings';
import { useThemeContext } from '@/components/ui/theme';
import { formatMinutes } from '@/domain/time/wallTime';
import { useAuthState } from '@/hooks/account/useAuthState';
import { useNotifications } from '@/hooks/messages/useNotifications';
import { useTimezoneChecker } from '@/hooks/profile/useTimezoneChecker';
import { config } from '@/platform/config';
import {
  useDayStartMinute,
  useLaunchTab,
  useTimezone,
  useVoiceTranscriptionMode,
} from '@/store/shell/settings';
import { AccountSummaryCard } from './AccountSummaryCard';
import { LogOutButton } from './LogOutButton';
import { SettingsAboutSections } from './SettingsAboutSections';
import { ThemeToggle } from './ThemeToggle';
import { TimezoneReminderModal } from './TimezoneReminderModal';

/** Everything that the user can set, each row with its current value. */
export function SettingsScreen() {
  // Guests keep the personal, appearance and about sections. TranslatorSection is placed without a
  // condition because it checks the user itself.
  const { isAuthenticated } = useAuthState();
  const { colors } = useThemeContext();
  return (
    // There is no field that would have to stay above the keyboard.
    <ScrollView
      style={{ backgroundColor: colors.background }}
      contentContainerStyle={{ paddingBottom: useScrollEnd() }}
    >
      {isAuthenticated ? <AccountSummaryCard variant="card" style={styles.account} /> : null}
      <PersonalSection />
      <AppearanceSection />
      {isAuthenticated ? <ServicesSection /> : null}
      <SettingsAboutSections />
      <TranslatorSection />
      {isAuthenticated ? <LogOutButton /> : null}
      <TimezoneReminder />
    </ScrollView>
  );
}

function TimezoneReminder() {
  // Whatever the checker returns besides shouldShow goes on to the dialog as props, which is how
  // it gets the two zones.
  const { shouldShow, ...zones } = useTimezoneChecker();
  // Set by both ways of closing, the dismissal and the successful update. It lives as long as this
  // component, so a newly mounted settings screen may ask again if shouldShow is still true.
  const [isAnswered, setIsAnswered] = useState(false);
  // It would lie over the screen that a quick tap has opened from here.
  const isInFront = useIsFocused();
  // All three must hold. With shouldShow true and no answer yet, leaving for another screen closes
  // the dialog, and coming back opens it again.
  const isOpen = shouldShow && isInFront && !isAnswered;
  return (
    <OnceOpened isOpen={isOpen}>
      <TimezoneReminderModal {...zones} visible={isOpen} onClose={() => setIsAnswered(true)} />
    </OnceOpened>
  );
}

/**
 * A guest sees voice, day start and launch page; the memory and companion rows need an account.
 */
function PersonalSection() {
  const { t } = useLocalization();
  const { isAuthenticated } = useAuthState();
  // The mode and the launch tab become part of a text key, so a new value of either needs a text
  // of its own in the translations.
  const transcriptionMode = useVoiceTranscriptionMode();
  const dayStartMinute = useDayStartMinute();
  const launchTab = useLaunchTab();
  return (
    <SettingsSection title={t('profile.section_personalization')}>
      {isAuthenticated ? (
        <SettingsRow icon="bulb-outline" label={t('profile.menu_ai_memory')} onPress={open('/ai-memory')} />
      ) : null}
      {isAuthenticated ? (
        <SettingsRow
          icon="sparkles-outline"
          label={t('companion.settings_entry')}
          onPress={open('/companion')}
        />
      ) : null}
      <SettingsRow
        icon="mic-outline"
        label={t('profile.menu_voice')}
        hint={t(`voice_settings.mode_${transcriptionMode}`)}
        onPress={openAndReturn('/voice-settings')}
      />
      <SettingsRow
        icon="sunny-outline"
        label={t('profile.menu_day_start')}
        hint={formatMinutes(dayStartMinute)}
        onPress={open('/day-start')}
      />
      <SettingsRow
        icon="rocket-outline"
        label={t('profile.menu_launch_page')}
        hint={t(`launchPage.${launchTab}`)}
        onPress={open('/launch-page-settings')}
      />
    </SettingsSection>
  );
}

function AppearanceSection() {
  const { t, appLanguage, locale } = useLocalization();
  // An empty zone shows as Asia/Shanghai in the row. That is for display and does not write the
  // setting.
  const timezone = useTimezone();
  // "system" is kept as such, so the hint says that the device decides and not which language that
  // led to. Otherwise the locale in use is the key. The cast to 'en' merely satisfies the type of
  // the text keys and changes no value.
  const language = appLanguage === 'system' ? 'system' : (locale as 'en');
  return (
    <SettingsSection title={t('profile.section_appearance')}>
      <SettingsRow icon="contrast-outline" label={t('profile.menu_theme')} right={<ThemeToggle />} />
      <SettingsRow
        icon="chatbubble-ellipses-outline"
        label={t('profile.menu_chat_bubble')}
        onPress={open('/chat-bubble-settings')}
      />
      <SettingsRow
        icon="language-outline"
        label={t('profile.menu_language')}
        hint={t(`language.${language}`)}
        onPress={open('/language-settings')}
      />
      <SettingsRow
        icon="globe-outline"
        label={t('profile.menu_timezone')}
        hint={timezone || 'Asia/Shanghai'}
        onPress={open('/timezone-settings')}
      />
    </SettingsSection>
  );
}

/** What the service keeps for the user. */
function ServicesSection() {
  // Has no check for a signed-in user of its own; SettingsScreen must keep leaving it out for
  // guests.
  const { t } = useLocalization();
  return (
    <SettingsSection title={t('profile.section_settings')}>
      <SettingsRow
        icon="hourglass-outline"
        label={t('profile.menu_focus')}
        onPress={openAndReturn('/focus-settings')}
      />
      <SettingsRow
        icon="phone-portrait-outline"
        label={t('profile.menu_notifications')}
        right={<PushState />}
        onPress={open('/smart-reminders')}
      />
      <SettingsRow
        icon="notifications-outline"
        label={t('profile.menu_email_notifications')}
        onPress={open('/notifications')}
      />
      <SettingsRow
        icon="eye-outline"
        label={t('profile.menu_supervision')}
        onPress={open('/supervision-settings')}
      />
      <SettingsRow
        icon="calendar-outline"
        label={t('profile.menu_calendar_sync')}
        onPress={open('/calendar-sync')}
      />
    </SettingsSection>
  );
}

/** A green dot while a device of the user gets reminders. */
function PushState() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { user } = useAuthState();
  const { notificationPermission, isPermissionChecking } = useNotifications();
  // Without a push token there is no dot, whatever the permission. With one, the dot stays during
  // the permission check and goes if the result is 'denied'. So a token with 'denied' shows a dot
  // while checking and none afterwards, and a permission that is still undefined counts as
  // granted.
  const isOn = user?.pushToken && (isPermissionChecking || notificationPermission !== 'denied');
  return (
    <View style={settingsScreenStyles.rowRight}>
      {isOn ? (
        <View
          role="img"
          aria-label={t('smart_reminders.status_enabled')}
          style={[settingsScreenStyles.statusDot, { backgroundColor: colors.status.success }]}
        />
      ) : null}
      <SettingsChevron />
    </View>
  );
}

function TranslatorSection() {
  const { t } = useLocalization();
  const email = useAuthState().user?.email.trim().toLowerCase();
  if (!email || !config.translatorAllowedEmails.includes(email)) return null;
  return (
    <SettingsSection>
      <SettingsRow icon="language-outline" label={t('translator.title')} onPress={open('/translator')} />
    </SettingsSection>
  );
}

/**
 * Called while rendering, it returns the handler and pushes nothing yet; the push happens on the
 * press. Passing router.push(route) directly would navigate during the render.
 */
const open = (route: Href) => () => router.push(route);
/**
 * For the two screens that are told where to go back to: the route gets '/settings' as its return
 * target among the params. The narrow type keeps other routes from being passed by mistake.
 */
const openAndReturn = (pathname: '/voice-settings' | '/focus-settings') =>
  open({ pathname, params: withReturnTo({}, '/settings') });

const styles = StyleSheet.create({ account: { marginTop: 12 } });
