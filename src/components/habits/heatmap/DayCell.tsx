import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { readableOn, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { dayOfMonth, parseDateKey } from '@/domain/calendar/dateKeys';
import type { HabitDayKey } from '@/domain/habits/habitDay';
import { formatDateOnly } from '@/domain/time/dateTexts';
import { useOpenDayColor } from './useOpenDayColor';

interface Props {
  day: HabitDayKey;
  /** Check-ins. */
  count: number;
  color: string;
  isToday: boolean;
  /** Where no weekday stands above it. */
  isNumbered?: boolean;
}

/** One day of a week or a month, filled once there was a check-in. */
export function DayCell({ day, count, color, isToday, isNumbered }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const open = useOpenDayColor();
  const isDone = count > 0;
  const state = t(isDone ? 'habits.detail.legend.checked' : 'habits.detail.legend.not_checked');
  return (
    <View
      role="img"
      aria-label={`${formatDateOnly(parseDateKey(day), locale)}, ${state}`}
      style={[
        styles.cell,
        { backgroundColor: isDone ? color : open },
        isToday && { borderWidth: 2, borderColor: isDone ? colors.text : colors.tint },
      ]}
    >
      {isNumbered ? (
        <Text
          maxFontSizeMultiplier={1.3}
          style={[
            styles.number,
            isDone && styles.done,
            { color: isDone ? readableOn(color) : colors.textSecondary },
          ]}
        >
          {dayOfMonth(day)}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, aspectRatio: 1, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: TEXT_SIZE.small, fontVariant: ['tabular-nums'] },
  done: { fontWeight: '700' },
});
