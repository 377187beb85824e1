/*
 * Offers a new dedicated calendar first and then the existing ones, as one radio group in a sheet.
 * All state comes from the sync object of the screen that opens it, including whether the sheet is
 * visible; a press passes either a calendar's id or `create_new` to the same `choose`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TitledSheet } from '@/components/ui/dialogs/TitledSheet';
import { pickedByPress } from '@/components/ui/keyboard';
import { SettingsOption } from '@/components/ui/settings';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { CalendarSync } from '@/hooks/calendar/useCalendarSync';

/** Lets the user choose the calendar that their tasks go to. Who doesn't want to wait for it may close it. */
export function CalendarPicker({ sync }: { sync: CalendarSync }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // `work` names what is being done, or is null. The row whose id equals it shows as busy, while
  // any value at all disables every row, so no second choice can start meanwhile.
  const { choices, selected, work, isPicking, choose, closePicker } = sync;
  // The first row is marked as the last one when no calendars follow it; otherwise the final
  // calendar is. With nothing selected, `selected?.id` is undefined and no row is picked.
  return (
    <TitledSheet visible={isPicking} title={t('calendar_sync.select_calendar')} onClose={closePicker}>
      <View role="radiogroup" {...pickedByPress} style={styles.list}>
        <SettingsOption
          label={t('calendar_sync.create_dedicated')}
          description={t('calendar_sync.recommended')}
          isPicked={false}
          isBusy={work === 'create_new'}
          disabled={work !== null}
          last={choices.length === 0}
          onPress={() => choose('create_new')}
        />
        {choices.map(({ id, title, account }, place) => (
          <SettingsOption
            key={id}
            label={title}
            description={account}
            isPicked={id === selected?.id}
            isBusy={work === id}
            disabled={work !== null}
            last={place === choices.length - 1}
            onPress={() => choose(id)}
          />
        ))}
      </View>
      {choices.length === 0 ? (
        <Text style={[styles.empty, { color: colors.textSecondary }]}>{t('calendar_sync.no_calendars')}</Text>
      ) : null}
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  // The sheet's own edge stands beside the rows' one.
  list: { marginHorizontal: -SPACE.l },
  empty: { paddingVertical: SPACE.m, fontSize: TEXT_SIZE.small },
});
