import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import {
  DialogButtons,
  DialogFrame,
  DialogMessage,
  dialogStyles,
  getDialogTheme,
  PillButton,
  useArrival,
} from '@/components/ui/dialogs';
import { Glyph } from '@/components/ui/glyphs';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { addDaysToKey, parseDateKey } from '@/domain/calendar/dateKeys';
import type { HabitDayKey } from '@/domain/habits/habitDay';
import { toDayKey } from '@/domain/time/wallTime';
import { useHabitDay } from '@/hooks/habits/useHabitDay';

interface Props {
  visible: boolean;
  habitColor?: string;
  /** The first day that can be picked. */
  minimumDate?: Date;
  onClose: () => void;
  /** Gets the trimmed note, which may be empty. */
  onSubmit: (date: HabitDayKey, note: string) => void;
  /** The check-in is being sent. */
  isLoading?: boolean;
}

/** Adds a check-in for a day on which it was forgotten; it opens on yesterday. */
export function HabitBackfillDialog(props: Props) {
  const { visible, habitColor = '#4A90E2', minimumDate, onClose, onSubmit, isLoading = false } = props;
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const palette = getDialogTheme(currentTheme === 'dark');
  const today = useHabitDay();
  const [wasVisible, setWasVisible] = useState(false);
  const [date, setDate] = useState(today);
  const [note, setNote] = useState('');
  const [isPicking, setIsPicking] = useState(false);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) {
      setDate(addDaysToKey(today, -1));
      setNote('');
    }
  }
  const arrival = useArrival(visible, 0.85);
  const box = { backgroundColor: palette.field, borderColor: palette.fieldBorder };
  return (
    <DialogFrame
      visible={visible}
      label={t('habits.backfill_dialog.title')}
      onRequestClose={onClose}
      cardStyle={arrival}
      footer={
        <DialogButtons>
          <PillButton
            kind="secondary"
            text={t('habits.checkin_dialog.skip')}
            disabled={isLoading}
            onPress={onClose}
          />
          <PillButton
            text={isLoading ? t('profile.processing') : t('habits.backfill_dialog.submit')}
            busy={isLoading}
            disabled={isLoading}
            onPress={() => onSubmit(date, note.trim())}
          />
        </DialogButtons>
      }
    >
      <DialogMessage
        doodle="calendar"
        title={t('habits.backfill_dialog.title')}
        message={t('habits.backfill_dialog.subtitle')}
      />
      <Pressable
        role="button"
        disabled={isLoading}
        onPress={() => setIsPicking(true)}
        style={({ pressed }) => [dialogStyles.field, styles.date, box, pressed && { opacity: 0.6 }]}
      >
        <Glyph family="rounded" name="calendar-outline" size={20} color={habitColor} />
        <Text style={[styles.label, { color: colors.textSecondary }]}>
          {t('habits.backfill_dialog.date')}
        </Text>
        <Text style={[styles.value, { color: colors.text }]}>{date}</Text>
        <Glyph family="rounded" name="chevron-forward" size={16} color={colors.textSecondary} />
      </Pressable>
      <TextInput
        multiline
        numberOfLines={3}
        editable={!isLoading}
        value={note}
        onChangeText={setNote}
        accessibilityLabel={t('tasks.completion_note.note_label')}
        placeholder={t('habits.checkin_dialog.placeholder')}
        placeholderTextColor={palette.placeholder}
        style={[dialogStyles.field, styles.note, box, { color: colors.text }]}
      />
      {isPicking ? (
        <DateTimePickerModal
          visible
          mode="date"
          value={parseDateKey(date)}
          title={t('habits.backfill_dialog.date')}
          minimumDate={minimumDate}
          // The habit's day may still be the one before the device's.
          maximumDate={parseDateKey(today)}
          confirmLabel={t('common.confirm')}
          cancelLabel={t('common.cancel')}
          onCancel={() => setIsPicking(false)}
          onConfirm={(picked) => {
            setDate(toDayKey(picked));
            setIsPicking(false);
          }}
        />
      ) : null}
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: 52,
    marginTop: SPACE.l,
    marginHorizontal: SPACE.xs,
  },
  label: { flex: 1, fontSize: TEXT_SIZE.body },
  value: { fontSize: TEXT_SIZE.body, fontWeight: '600', fontVariant: ['tabular-nums'] },
  note: { minHeight: 96, marginTop: SPACE.m, marginHorizontal: SPACE.xs, textAlignVertical: 'top' },
});
