import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SPACE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { addDaysToKey } from '@/domain/calendar/dateKeys';
import { formatDayWithWeekday, formatTime, toDayKey } from '@/domain/time';
import { useToday } from '@/hooks/calendar/useToday';

/** Begins a day: its name, and when its first message came. */
export const DateDivider = memo(function DateDivider({ date, time }: { date: Date; time?: Date }) {
  const { t, locale } = useLocalization();
  const today = useToday();
  let day = formatDayWithWeekday(date, locale);
  if (toDayKey(date) === today) day = t('chat.date_divider.today');
  else if (toDayKey(date) === addDaysToKey(today, -1)) day = t('chat.date_divider.yesterday');
  return <RuledText>{time ? `${day} ${formatTime(time)}` : day}</RuledText>;
});

/** Stands above a message that came after a pause. */
export const TimeDivider = memo(function TimeDivider({ date }: { date: Date }) {
  const { colors } = useThemeContext();
  return <Text style={[styles.time, { color: colors.textSecondary }]}>{formatTime(date)}</Text>;
});

/** A short text between two lines that take the rest of the width. */
export function RuledText({ children }: { children: string }) {
  const { colors } = useThemeContext();
  const line = <View style={[styles.line, { backgroundColor: withAlpha(colors.textSecondary, 0x40) }]} />;
  return (
    <View style={styles.ruled}>
      {line}
      <Text style={[styles.text, { color: colors.textSecondary }]}>{children}</Text>
      {line}
    </View>
  );
}

const styles = StyleSheet.create({
  ruled: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: SPACE.m, height: 40 },
  line: { flex: 1, height: StyleSheet.hairlineWidth },
  text: { fontSize: 12, fontWeight: '500', flexShrink: 1, textAlign: 'center' },
  time: { fontSize: 11, textAlign: 'center', paddingVertical: 8 },
});
