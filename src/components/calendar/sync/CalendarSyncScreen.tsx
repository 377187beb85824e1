/*
 * Shows a row for the device's calendars and one for Google's, with a button in the header that
 * syncs now. One hook holds the state and does the work; the screen turns its flags into ticks,
 * spinners and disabled rows. The same sync object goes to the picker, so the sheet and the rows
 * agree on what is running.
 */
import { Stack } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { HeaderButton } from '@/components/ui/header/HeaderButton';
import { PullToRefresh } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SettingsRow, SettingsSection } from '@/components/ui/settings';
import { useThemeContext } from '@/components/ui/theme';
import { useCalendarSync } from '@/hooks/calendar/useCalendarSync';
import { CalendarPicker } from './CalendarPicker';
import { GoogleCalendarIcon } from './GoogleCalendarIcon';

/** Connects the user's calendars with their tasks. */
export function CalendarSyncScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const scrollEnd = useScrollEnd();
  const sync = useCalendarSync();
  // A single value tells which action runs: `sync`, `refresh`, `device` and `google` each show
  // their own spinner here, and anything but null disables both rows and the header button.
  const { isLoading, isDeviceConnected, selected, google, work } = sync;
  // Either connection is enough for the button. Until loading has ended there is none, whatever
  // the other flags say.
  const canSync = !isLoading && (isDeviceConnected || google?.connected);
  // Stays empty while no calendar is selected. The description below then drops it, and a
  // connected device shows just the hint to tap, without a blank line above it.
  const place = selected && `${selected.title} · ${selected.account}`;
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <Stack.Screen
        options={{
          // The header is drawn by the navigator, not in this tree, so the button is handed over
          // through the options and gets its state from this closure on each render.
          headerRight: () =>
            canSync ? (
              <SyncNowButton isBusy={work === 'sync'} disabled={work !== null} onPress={sync.syncNow} />
            ) : null,
        }}
      />
      {isLoading ? (
        <ListLoading />
      ) : (
        <ScrollView
          refreshControl={<PullToRefresh refreshing={work === 'refresh'} onRefresh={sync.refresh} />}
          contentContainerStyle={{ paddingBottom: scrollEnd }}
        >
          <SettingsSection>
            <SettingsRow
              icon="calendar-outline"
              label={t('calendar_sync.provider_system')}
              description={
                isDeviceConnected
                  ? [place, t('calendar_sync.tap_to_change')].filter(Boolean).join('\n')
                  : undefined
              }
              right={<Mark isBusy={work === 'device'} isConnected={isDeviceConnected} />}
              disabled={work !== null}
              onPress={sync.openDevice}
            />
            <SettingsRow
              icon={<GoogleCalendarIcon size={24} />}
              label={t('calendar_sync.provider_google')}
              right={
                <Mark
                  label={t('calendar_sync.google_connected')}
                  isBusy={work === 'google'}
                  isConnected={!!google?.connected && google.enabled}
                />
              }
              disabled={work !== null}
              onPress={sync.connectGoogle}
            />
          </SettingsSection>
        </ScrollView>
      )}
      <CalendarPicker sync={sync} />
    </View>
  );
}

interface SyncNowButtonProps {
  isBusy: boolean;
  /** Something else is being done. */
  disabled: boolean;
  onPress: () => void;
}

/**
 * Gets `disabled` apart from `isBusy`, because other work blocks the button too but shows its
 * spinner elsewhere.
 */
function SyncNowButton({ isBusy, disabled, onPress }: SyncNowButtonProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <HeaderButton
      icon="refresh"
      iconFamily="rounded"
      accessibilityLabel={t('calendar_sync.sync_now')}
      testID="calendar-sync-now"
      disabled={disabled}
      onPress={onPress}
    >
      {isBusy ? <Spinner size="small" color={colors.primary} /> : null}
    </HeaderButton>
  );
}

/** Its label says what no words beside it do. */
function Mark({ label, isBusy, isConnected }: { label?: string; isBusy: boolean; isConnected: boolean }) {
  const { colors } = useThemeContext();
  // Checked before the connection, so a row that is already connected also swaps its tick for the
  // spinner while it is being worked on.
  if (isBusy) return <Spinner size="small" color={colors.primary} />;
  if (!isConnected) return <View />;
  // Spreading an undefined label adds no props. The device row leaves it out, since its
  // description already tells that it is connected; the Google row has no description and needs
  // the tick to be read out.
  return (
    <View {...(label && { role: 'img', 'aria-label': label })}>
      <Glyph family="rounded" name="checkmark-circle" size={22} color={colors.status.success} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
