/*
 * Shows the device's zone beside the one in the settings and lets the user take over the former or
 * leave things as they are. Dismissing just calls onClose. Updating runs through useZoneUpdate,
 * which saves to the service, then to the local settings, and calls onClose itself once all has
 * gone well. After a failure the dialog stays open, so the same button can try again.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import {
  DialogButtons,
  DialogFrame,
  DialogMessage,
  type DialogTheme,
  getDialogTheme,
  PillButton,
} from '@/components/ui/dialogs';
import { type ClassicGlyph, Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { zoneDescription, zoneName } from '@/domain/time/zoneTexts';
import { markTimezoneAsUpdated } from '@/services/auth/autoSetupNewUser';
import { refreshUser } from '@/services/auth/refreshUser';
import { failureText } from '@/services/failureText';
import { updateUserProfile } from '@/services/userService';
import { useSetTimezone } from '@/store/shell/settings';

interface Props {
  visible: boolean;
  deviceTimezone: string;
  userTimezone: string;
  onClose: () => void;
}

/** Offers to make the device's time zone that of the account. Only its buttons close it. */
export function TimezoneReminderModal({ visible, deviceTimezone, userTimezone, onClose }: Props) {
  const { t } = useLocalization();
  const { currentTheme } = useThemeContext();
  // The hook gets onClose because success must close the dialog, while the dismiss button calls it
  // directly.
  const { isBusy, update } = useZoneUpdate(deviceTimezone, onClose);
  const palette = getDialogTheme(currentTheme === 'dark');
  // One element used twice, on both sides of the "VS".
  const line = <View style={[styles.line, { backgroundColor: palette.divider }]} />;
  return (
    <DialogFrame
      visible={visible}
      label={t('timezone_reminder.title')}
      onRequestClose={() => {}}
      footer={
        <DialogButtons>
          <PillButton
            kind="secondary"
            text={t('timezone_reminder.dismiss')}
            disabled={isBusy}
            onPress={onClose}
          />
          <PillButton
            text={t(isBusy ? 'profile.processing' : 'timezone_reminder.update_timezone')}
            disabled={isBusy}
            busy={isBusy}
            onPress={update}
          />
        </DialogButtons>
      }
    >
      <DialogMessage doodle="globe" title={t('timezone_reminder.title')} />
      <View style={styles.zones}>
        <ZoneCard
          glyph="mobile"
          label={t('timezone_reminder.device_timezone')}
          zone={deviceTimezone}
          palette={palette}
          border={palette.accent}
        />
        <View style={styles.versus}>
          {line}
          <Text style={[styles.small, { color: palette.secondaryText }]}>VS</Text>
          {line}
        </View>
        <ZoneCard
          glyph="globe"
          label={t('timezone_reminder.current_setting')}
          zone={userTimezone}
          palette={palette}
          border={palette.fieldBorder}
        />
      </View>
    </DialogFrame>
  );
}

interface ZoneCardProps {
  glyph: ClassicGlyph;
  label: string;
  zone: string;
  palette: DialogTheme;
  /**
   * Tells the two cards apart: the device's zone gets the accent colour, the present setting the
   * ordinary field border.
   */
  border: string;
}

function ZoneCard({ glyph, label, zone, palette, border }: ZoneCardProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // May come out empty; then the card ends with the zone's name and leaves no blank line.
  const description = zoneDescription(zone, t);
  return (
    <View style={[styles.card, { backgroundColor: palette.field, borderColor: border }]}>
      <View style={styles.label}>
        <Glyph name={glyph} size={14} color={colors.textSecondary} />
        <Text style={[styles.small, { color: colors.textSecondary }]}>{label}</Text>
      </View>
      <Text style={[styles.name, { color: colors.text }]}>{zoneName(zone, t)}</Text>
      {description ? (
        <Text style={[styles.small, { color: colors.textSecondary }]}>{description}</Text>
      ) : null}
    </View>
  );
}

function useZoneUpdate(timezone: string, onClose: () => void) {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  const setTimezone = useSetTimezone();
  // Disables both buttons while the update runs, so it can be neither sent twice nor dismissed
  // halfway.
  const [isBusy, setIsBusy] = useState(false);
  const update = async () => {
    setIsBusy(true);
    try {
      // The service comes first. If it refuses, the steps below are skipped and the local zone
      // stays as it was: with Asia/Tokyo set and a failed call, Asia/Tokyo remains.
      await updateUserProfile({ timezone });
      // The service's news of it are for the other devices.
      await setTimezone(timezone);
      // Noted after both saves, so a failed attempt does not count as a zone that the user has set
      // by hand.
      await markTimezoneAsUpdated();
      await refreshUser();
      showSuccess(
        t('timezone_reminder.update_success'),
        t('timezone_reminder.timezone_updated', { timezone }),
      );
      onClose();
    } catch (error) {
      // An empty text for the failure falls back to the general description, so the toast is not
      // left without a reason.
      const reason = failureText(error) || t('timezone_reminder.update_failed_desc');
      showError(t('timezone_reminder.update_failed'), reason);
    }
    // Runs after either outcome, because the catch does not throw again. After a failure this is
    // what makes the buttons usable for another attempt.
    setIsBusy(false);
  };
  return { isBusy, update };
}

/**
 * Both lines have flex 1 and so share evenly the width that the "VS" between them leaves free.
 */
const styles = StyleSheet.create({
  zones: { marginTop: SPACE.s },
  card: { gap: SPACE.xs, padding: 14, borderWidth: 1, borderRadius: RADIUS.card },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
  small: { fontSize: TEXT_SIZE.small },
  versus: { flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 10 },
  line: { flex: 1, height: 1 },
});
