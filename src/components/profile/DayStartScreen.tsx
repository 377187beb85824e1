import { router, Stack } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DraftNote } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { HeaderSaveButton } from '@/components/ui/header';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { ScreenScroll } from '@/components/ui/screen';
import { SettingsFootnote, SettingsRow, SettingsSection } from '@/components/ui/settings';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { timeOfDay } from '@/domain/time/timeOfDay';
import { formatMinutes } from '@/domain/time/wallTime';
import { useDayStartMinute, useSetDayStartMinute } from '@/store/shell/settings';
import { useSavedChoice } from './useSavedChoice';

/** Chooses the time at which the user's day begins. */
export function DayStartScreen() {
  const { t } = useLocalization();
  const [isPicking, setIsPicking] = useState(false);
  const { picked, isRestored, canSave, pick, discard, save } = useSavedChoice({
    keepsDraft: true,
    stored: useDayStartMinute(),
    save: useSetDayStartMinute(),
    section: 'day_start',
    describe: (minute) => t('day_start.save_success_desc', { time: formatMinutes(minute) }),
    // Back to the settings where they lie beneath, else in place of this screen.
    leave: () => router.dismissTo('/settings'),
  });
  const startTime = formatMinutes(picked);
  return (
    <ScreenScroll>
      <Stack.Screen
        options={{
          headerRight: () => <HeaderSaveButton loading={false} disabled={!canSave} onPress={save} />,
        }}
      />
      {isRestored ? <DraftNote onDiscard={discard} /> : null}
      <SettingsSection>
        <Explanation />
      </SettingsSection>
      <SettingsSection title={t('day_start.select_time')}>
        <SettingsRow
          icon="time-outline"
          label={t('day_start.current_setting')}
          hint={startTime}
          onPress={() => setIsPicking(true)}
        />
      </SettingsSection>
      <SettingsFootnote text={t('day_start.preview_text', { startTime })} />
      <DateTimePickerModal
        visible={isPicking}
        mode="time"
        title={t('day_start.select_time')}
        value={timeOfDay(picked)}
        cancelLabel={t('common.cancel')}
        confirmLabel={t('common.confirm')}
        onCancel={() => setIsPicking(false)}
        onConfirm={(date) => {
          pick(date.getHours() * 60 + date.getMinutes());
          setIsPicking(false);
        }}
      />
    </ScreenScroll>
  );
}

function Explanation() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.explanation}>
      <View style={styles.heading}>
        <Glyph family="rounded" name="sunny-outline" size={20} color={colors.text} />
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          {t('day_start.what_is_this')}
        </Text>
      </View>
      <Text style={[styles.text, { color: colors.textSecondary }]}>{t('day_start.description')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  explanation: { padding: SPACE.l, gap: SPACE.s },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  title: { flex: 1, fontSize: TEXT_SIZE.field, fontWeight: '600' },
  text: { fontSize: 14, lineHeight: 21 },
});
