import { StyleSheet, View } from 'react-native';
import { SPACE } from '@/components/ui/theme';
import { getMonthWeeks, isSameMonth } from '@/domain/calendar/months';
import type { HabitHeatmap } from '@/domain/habits/habit';
import { useToday } from '@/hooks/calendar/useToday';
import { DayCell } from './DayCell';
import { WeekdayNames, weekStyles } from './WeekdayNames';

interface Props {
  data: HabitHeatmap;
  color: string;
  /** As YYYY-MM. */
  month: string;
}

/** The days of a month as a calendar has them, one week below the other. */
export function MonthlyHeatmap({ data, color, month }: Props) {
  const first = `${month}-01`;
  const today = useToday();
  return (
    <View style={{ gap: SPACE.s }}>
      <WeekdayNames />
      <View style={styles.weeks}>
        {getMonthWeeks(first).map((week) => (
          <View key={week[0]} style={weekStyles.row}>
            {week.map((day) =>
              isSameMonth(day, first) ? (
                <DayCell key={day} day={day} count={data[day] ?? 0} color={color} isToday={day === today} />
              ) : (
                <View key={day} style={styles.blank} />
              ),
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ weeks: { gap: 4 }, blank: { flex: 1 } });
