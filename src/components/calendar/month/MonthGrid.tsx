/*
 * Lays out the weekday names and one row per week, and turns dates into columns on the way. Rows
 * receive small numbers and a text instead of dates and maps, so a row that a change doesn't touch
 * gets equal props and can skip rendering.
 */
import { View } from 'react-native';
import type { MonthWeek } from '@/domain/calendar/monthLanes';
import { firstOfMonth } from '@/domain/calendar/months';
import { WeekdayNames } from '../WeekdayNames';
import { MonthWeekRow } from './MonthWeekRow';

interface Props {
  weeks: MonthWeek[];
  month: string;
  label: string;
  selectedDate: string;
  today: string;
  /** By day: whether it has a report. */
  marks: Record<string, boolean>;
  onSelectDate: (date: string) => void;
}

/** A month with the bars of its tasks. */
export function MonthGrid({ weeks, month, label, selectedDate, today, marks, onSelectDate }: Props) {
  const isShown = weeks.some(({ days }) => days.includes(selectedDate));
  // The Tab key needs a day to land on. When the chosen day isn't in these weeks, the first of the
  // month takes its place; rows without that day get -1.
  const stop = isShown ? selectedDate : firstOfMonth(month);
  return (
    <View>
      <WeekdayNames days={weeks[0]?.days ?? []} />
      <View role="radiogroup" aria-label={label}>
        {weeks.map((week) => (
          <MonthWeekRow
            key={week.days[0]}
            week={week}
            month={month}
            selected={week.days.indexOf(selectedDate)}
            today={week.days.indexOf(today)}
            stop={week.days.indexOf(stop)}
            reports={week.days.map((day) => (marks[day] ? '1' : '0')).join('')}
            onSelectDate={onSelectDate}
          />
        ))}
      </View>
    </View>
  );
}
