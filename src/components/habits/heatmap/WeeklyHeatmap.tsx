import { View } from 'react-native';
import { SPACE } from '@/components/ui/theme';
import type { HabitHeatmap } from '@/domain/habits/habit';
import { daysOfWeek, type HabitWeek } from '@/domain/habits/habitWeeks';
import { useToday } from '@/hooks/calendar/useToday';
import { DayCell } from './DayCell';
import { WeekdayNames, weekStyles } from './WeekdayNames';

interface Props {
  data: HabitHeatmap;
  color: string;
  week: HabitWeek;
}

/** The seven days of a week. */
export function WeeklyHeatmap({ data, color, week }: Props) {
  const today = useToday();
  return (
    <View style={{ gap: SPACE.s }}>
      <WeekdayNames />
      <View style={weekStyles.row}>
        {daysOfWeek(week).map((day) => (
          <DayCell key={day} day={day} count={data[day] ?? 0} color={color} isToday={day === today} />
        ))}
      </View>
    </View>
  );
}
