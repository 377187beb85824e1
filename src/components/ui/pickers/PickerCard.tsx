import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { RADIUS, useThemeContext } from '@/components/ui/theme';
import { clock } from '@/platform/clock';
import { ClockTimePicker } from './ClockTimePicker';
import { clampDate } from './calendarRules';
import { MonthCalendar } from './MonthCalendar';

export interface PickerCardProps {
  mode: 'date' | 'time';
  /** Where it opens. */
  value: Date;
  /** Over the month. */
  title?: string;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Off, every day can be chosen and the answer is moved to the bound it lies beyond. */
  disableOutOfRange?: boolean;
  confirmLabel: string;
  cancelLabel: string;
  onCancel: () => void;
  onConfirm: (date: Date) => void;
}

/** One opening of the picker: it begins at the given value and forgets everything when it goes. */
export function PickerCard({
  mode,
  value,
  title,
  minimumDate,
  maximumDate,
  disableOutOfRange = true,
  confirmLabel,
  cancelLabel,
  onCancel,
  onConfirm,
}: PickerCardProps) {
  const { colors } = useThemeContext();
  const [selection, setSelection] = useState(() =>
    clampDate(Number.isNaN(value.getTime()) ? new Date(clock.now()) : value, minimumDate, maximumDate),
  );
  const [hour, setHour] = useState(selection.getHours());
  const [minute, setMinute] = useState(selection.getMinutes());
  const bounds = disableOutOfRange ? { minimumDate, maximumDate } : {};
  const picksDay = mode === 'date';

  const selectDay = (day: Date) => setSelection(atTime(day, selection.getHours(), selection.getMinutes()));
  const confirm = () => {
    const chosen = picksDay ? selection : atTime(selection, hour, minute);
    onConfirm(clampDate(chosen, minimumDate, maximumDate));
  };

  return (
    <View style={[styles.card, { maxWidth: picksDay ? 360 : 340, backgroundColor: colors.card.background }]}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.body}>
        {picksDay && title ? (
          <Text role="heading" style={[styles.title, { color: colors.text }]}>
            {title}
          </Text>
        ) : null}
        {picksDay ? (
          <MonthCalendar selection={selection} onSelect={selectDay} {...bounds} />
        ) : (
          <ClockTimePicker
            hour={hour}
            minute={minute}
            onHourChange={setHour}
            onMinuteChange={setMinute}
            colors={colors}
          />
        )}
      </ScrollView>
      <View style={styles.buttons}>
        <PickerButton text={cancelLabel} fill={colors.card.border} color={colors.text} onPress={onCancel} />
        <PickerButton text={confirmLabel} fill={colors.accent.blue} color="#FFFFFF" onPress={confirm} />
      </View>
    </View>
  );
}

function atTime(day: Date, hour: number, minute: number): Date {
  return new Date(day.getFullYear(), day.getMonth(), day.getDate(), hour, minute);
}

interface PickerButtonProps {
  text: string;
  fill: string;
  color: string;
  onPress: () => void;
}

function PickerButton({ text, fill, color, onPress }: PickerButtonProps) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, { backgroundColor: fill }, pressed && styles.pressed]}
    >
      <Text style={[styles.buttonText, { color }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxHeight: '100%',
    borderRadius: RADIUS.paper,
    paddingHorizontal: 14,
    paddingVertical: 18,
    boxShadow: '0 12px 32px rgba(0, 0, 0, 0.2)',
  },
  body: { flexGrow: 0, flexShrink: 1 },
  title: { fontSize: 17, fontWeight: '700', textAlign: 'center', marginBottom: 8 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 16 },
  button: {
    flex: 1,
    minHeight: 46,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: 16, fontWeight: '600', textAlign: 'center' },
  pressed: { opacity: 0.7 },
});
