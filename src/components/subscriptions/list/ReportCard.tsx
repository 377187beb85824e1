/*
 * Shows a card with a single switch bound to one field of the user's preferences. The switch reads
 * its value from useUserSwitch and sends changes back through the same hook, and a failure comes
 * out as an error toast.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { SettingsSwitch } from '@/components/ui/settings';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { useFreshPreferences } from '@/hooks/account/useFreshPreferences';
import { useUserSwitch } from '@/hooks/account/useUserSwitch';
import { failureText } from '@/services/failureText';

/**
 * The same key reads the value, asks whether it is being saved and turns it, so the three can't
 * drift apart.
 */
const FIELD = 'subscriptionReportEmailEnabled';

/** Whether the user gets a weekly mail about the bills. */
export function ReportCard() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { showError } = useToast();
  useFreshPreferences();
  // The callback gives the toast a fixed translated title and a text derived from the error. The
  // switch is disabled while this field is being saved, so a second change can't be started from
  // here meanwhile.
  const report = useUserSwitch((error) =>
    showError(t('subscription.report_email.toggle_failed'), failureText(error)),
  );
  // Used twice: as the visible text and as the switch's label.
  const title = t('subscription.report_email.title');
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      <Glyph family="rounded" name="mail-outline" size={20} color={colors.text} />
      <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
      <SettingsSwitch
        label={title}
        value={report.isOn(FIELD)}
        disabled={report.isSaving(FIELD)}
        onChange={(isOn) => void report.turn(FIELD, isOn)}
      />
    </View>
  );
}

/**
 * The title takes all the free width and so pushes the switch to the far edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 56,
    marginTop: SPACE.l,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.s,
    borderRadius: RADIUS.paper,
  },
  title: { flex: 1, fontSize: TEXT_SIZE.body, fontWeight: '500' },
});
