/*
 * Draws a row with a switch for each preference it is given, and a footnote below them. The
 * screens supply only the records; the value, the saving state and the change itself come from
 * useUserSwitch. Opening the list also asks for fresh preferences, so that changes made on another
 * device show up.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { RoundedGlyph } from '@/components/ui/glyphs';
import { useScrollEnd } from '@/components/ui/screen';
import { SettingsSection, SettingsSwitchRow } from '@/components/ui/settings';
import { SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { useFreshPreferences } from '@/hooks/account/useFreshPreferences';
import { type UserSwitch, useUserSwitch } from '@/hooks/account/useUserSwitch';
import { dynamicKey, type MessageKey } from '@/i18n';
import { failureText } from '@/services/failureText';

export interface NotificationPrefItem {
  /**
   * Reads, saves and locks the switch, and is the React key of its row, so it may occur only once
   * in a list.
   */
  key: UserSwitch;
  icon: RoundedGlyph;
  /** Its title and description are the texts of that name. */
  i18nKey: string;
}

interface Props {
  prefs: readonly NotificationPrefItem[];
  /**
   * A complete text name, unlike i18nKey, which is one part of a longer one.
   */
  descriptionKey: MessageKey;
}

/** Switches for what the service sends; a user whose record says nothing gets it. */
export function NotificationPrefList({ prefs, descriptionKey }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { showError } = useToast();
  const scrollEnd = useScrollEnd();
  // Called for its effect alone. What it brings in reaches the rows through isOn.
  useFreshPreferences();
  // The handler joins a fixed title with the reason for the failure. Saving is asked for by key,
  // so a change under way disables its own row and leaves the others usable.
  const { isOn, isSaving, turn } = useUserSwitch((error) =>
    showError(t('email_notifications.toggle_failed'), failureText(error)),
  );
  // For 'daily_report' the row takes the title and description filed under that name in
  // email_notifications; push reports are kept in the same group of texts.
  return (
    <ScrollView
      style={{ backgroundColor: colors.background }}
      contentContainerStyle={{ paddingBottom: scrollEnd }}
    >
      <SettingsSection>
        {prefs.map(({ key, icon, i18nKey }) => (
          <SettingsSwitchRow
            key={key}
            icon={icon}
            label={t(dynamicKey('email_notifications', i18nKey, 'title'))}
            description={t(dynamicKey('email_notifications', i18nKey, 'description'))}
            value={isOn(key)}
            disabled={isSaving(key)}
            onChange={(value) => void turn(key, value)}
          />
        ))}
      </SettingsSection>
      <Text style={[styles.footnote, { color: colors.textSecondary }]}>{t(descriptionKey)}</Text>
    </ScrollView>
  );
}

/**
 * The footnote is set in a little further than the edge of the screen.
 */
const styles = StyleSheet.create({
  footnote: {
    marginTop: SPACE.m,
    marginHorizontal: SCREEN_EDGE + SPACE.xs,
    fontSize: TEXT_SIZE.small,
    lineHeight: 19,
  },
});
