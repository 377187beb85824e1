/*
 * Draws the row of days over the hours in one of two roles. As a week strip it is a radio group
 * from which one day is chosen; over several columns each day is a plain button. The header works
 * out the names and the look of each day once per render and hands them down as simple values, so
 * that a memoized day is drawn again only when something of its own changes.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tabStop } from '@/components/ui/keyboard';
import { FOCUS_INSIDE, useInk, useThemeContext } from '@/components/ui/theme';
import { dayOfMonth } from '@/domain/calendar/dateKeys';
import { DayCircle, type DayLook } from '../DayCircle';
import { useDayNames } from '../useDayNames';
import { HOUR_AXIS } from './measures';

interface Props {
  /** The days of the columns below, or the week of the one column. */
  days: string[];
  isWeekStrip: boolean;
  selectedDate: string;
  today: string;
  onPress: (date: string) => void;
}

/** The days above the timeline: columns to open, or a week to choose a day from. */
export function TimelineHeader({ days, isWeekStrip, selectedDate, today, onPress }: Props) {
  const names = useDayNames();
  // The two roles rank today and the selected day differently. In the strip the selection wins and
  // today gets a ring only if another day is selected; over columns today is filled and the
  // selected day merely tinted. A day that is both is filled either way.
  const lookOf = (date: string): DayLook => {
    if (isWeekStrip) return date === selectedDate ? 'filled' : date === today ? 'ring' : 'plain';
    return date === today ? 'filled' : date === selectedDate ? 'tinted' : 'plain';
  };
  return (
    <View
      role={isWeekStrip ? 'radiogroup' : undefined}
      style={[styles.row, isWeekStrip ? styles.strip : styles.columns]}
    >
      {days.map((date) => (
        <HeaderDay
          key={date}
          date={date}
          weekday={names.weekday(date)}
          label={names.whole(date)}
          look={lookOf(date)}
          isChoice={isWeekStrip}
          isSelected={date === selectedDate}
          isToday={date === today}
          onPress={onPress}
        />
      ))}
    </View>
  );
}

interface DayProps {
  date: string;
  weekday: string;
  label: string;
  look: DayLook;
  isChoice: boolean;
  isSelected: boolean;
  isToday: boolean;
  /**
   * Takes the date, so that all days can share one function; a closure per day would be new on
   * each render and defeat the memo.
   */
  onPress: (date: string) => void;
}

const HeaderDay = memo(function HeaderDay(props: DayProps) {
  const { date, weekday, label, look, isChoice, isSelected, isToday, onPress } = props;
  const { colors } = useThemeContext();
  const ink = useInk();
  // A radio tells screen readers which day is checked, and the selection also decides its tab
  // stop. A button over a column has no checked state.
  const role = isChoice
    ? ({ role: 'radio', 'aria-checked': isSelected, ...tabStop(isSelected) } as const)
    : ({ role: 'button' } as const);
  return (
    <Pressable
      {...role}
      aria-label={label}
      onPress={() => onPress(date)}
      style={({ pressed }) => [styles.day, pressed && styles.pressed]}
    >
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={[styles.weekday, { color: isToday ? ink(colors.tint) : colors.textSecondary }]}
      >
        {weekday}
      </Text>
      <DayCircle day={dayOfMonth(date)} look={look} size={isChoice ? 34 : 24} />
    </Pressable>
  );
});

/**
 * The columns' padding equals the width of the hour axis, which keeps each day above its own
 * column; the strip has no columns to match and uses the width more evenly.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingBottom: 6 },
  strip: { paddingHorizontal: 8 },
  columns: { paddingLeft: HOUR_AXIS },
  day: { flex: 1, alignItems: 'center', gap: 4, paddingTop: 4, borderRadius: 10, ...FOCUS_INSIDE },
  pressed: { opacity: 0.6 },
  weekday: { fontSize: 12, fontWeight: '500' },
});
