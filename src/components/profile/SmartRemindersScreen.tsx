/*
 * Lists the user's devices with a switch for each registered one, this device first.
 * usePushDevices holds the list and carries out the toggling, enabling and refreshing; the screen
 * turns its state into rows. If this device is not registered, its row offers to enable it where
 * notifications are possible, and in a browser says how reminders arrive instead.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { PullToRefresh } from '@/components/ui/list';
import { ScreenScroll } from '@/components/ui/screen';
import { SettingsFootnote, SettingsSection, SettingsSwitch } from '@/components/ui/settings';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { PushDevice } from '@/domain/account/appUser';
import { usePushDevices } from '@/hooks/profile/usePushDevices';
import { canBeNotified } from '@/platform/pushNotifications';
import { getCurrentPlatform } from '@/services/messages/deviceId';
import { DeviceRow } from './DeviceRow';

/** Which devices get the user's reminders. */
export function SmartRemindersScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // The handlers and the remaining flags stay together in devices; what decides about the rows is
  // taken out by name.
  const { isLoading, own, others, busyToken, ...devices } = usePushDevices();
  if (isLoading) {
    return (
      <View style={[styles.screen, { backgroundColor: colors.background }]}>
        <ListLoading />
      </View>
    );
  }
  // While a device is being changed, a spinner takes the place of its switch, so it cannot be
  // toggled twice; the other rows keep theirs. The switch shows the opposite of the stored flag:
  // disabled true is off, false or missing is on. The spoken label joins name and subtitle and
  // drops a missing subtitle together with its comma.
  const rowOf = (device: PushDevice, subtitle?: string) => (
    <DeviceRow key={device.token} platform={device.platform} subtitle={subtitle}>
      {(name) =>
        device.token === busyToken ? (
          <Spinner size="small" color={colors.textSecondary} />
        ) : (
          <SettingsSwitch
            label={[name, subtitle].filter(Boolean).join(', ')}
            value={!device.disabled}
            onChange={() => void devices.handleToggleDevice(device)}
          />
        )
      }
    </DeviceRow>
  );
  // For isToldInChat below, an empty list passes the test of every, so a browser with no other
  // device counts as told in chat. One enabled device is enough to end that.
  const thisDevice = t('smart_reminders.this_device');
  // A browser gets no notifications. As long as no phone does, the chat tells what there is to remember.
  const isToldInChat = !canBeNotified && others.every(({ disabled }) => disabled);
  // The footnote names the menu entries with the same texts as the settings themselves, so the two
  // agree in every language.
  const place = { settings: t('profile.menu_settings'), devices: t('profile.menu_notifications') };
  return (
    <ScreenScroll
      refreshControl={<PullToRefresh refreshing={devices.isRefreshing} onRefresh={devices.refresh} />}
    >
      <SettingsSection>
        {own ? (
          rowOf(own, thisDevice)
        ) : (
          <DeviceRow
            platform={canBeNotified ? getCurrentPlatform() : 'web'}
            subtitle={`${thisDevice} · ${t(isToldInChat ? 'smart_reminders.in_chat' : 'smart_reminders.status_not_registered')}`}
          >
            {() =>
              canBeNotified ? (
                <EnableButton isBusy={devices.isEnabling} onPress={devices.handleAddCurrentDevice} />
              ) : null
            }
          </DeviceRow>
        )}
        {others.map((device) => rowOf(device, device.deviceId && `${device.deviceId.slice(0, 8)}…`))}
      </SettingsSection>
      <SettingsFootnote text={t('smart_reminders.footnote')} />
      {isToldInChat ? <SettingsFootnote text={t('smart_reminders.in_chat_desc', place)} /> : null}
      {canBeNotified ? <SettingsFootnote text={t('smart_reminders.android_permission_hint')} /> : null}
    </ScreenScroll>
  );
}

/**
 * The label is set apart from the visible text because that text gives way to a spinner while
 * busy.
 */
function EnableButton({ isBusy, onPress }: { isBusy: boolean; onPress: () => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      aria-label={t('smart_reminders.enable')}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={({ pressed }) => [
        styles.enable,
        { backgroundColor: colors.button.ink },
        pressed && styles.pressed,
      ]}
    >
      {isBusy ? (
        <Spinner size="small" color="#FFFFFF" />
      ) : (
        <Text style={styles.enableText}>{t('smart_reminders.enable')}</Text>
      )}
    </Pressable>
  );
}

/**
 * The least width and height keep the button from shrinking when the spinner replaces its text.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  enable: {
    minWidth: 88,
    minHeight: 36,
    paddingHorizontal: SPACE.m,
    borderRadius: RADIUS.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  enableText: { fontSize: TEXT_SIZE.body, fontWeight: '600', color: '#FFFFFF' },
  pressed: { opacity: 0.7 },
});
