/*
 * Draws a week in layers: pressable day cells at the bottom, the task bars over them, and a veil
 * over days of a neighbouring month. The upper layers let presses through, so the cells handle
 * every press and also carry the spoken names of the tasks. Rendering is guarded by a comparison
 * of its own, since the week objects are built anew even when nothing in them has changed.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tabStop } from '@/components/ui/keyboard';
import { FOCUS_INSIDE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { dayOfMonth } from '@/domain/calendar/dateKeys';
import type { MonthWeek } from '@/domain/calendar/monthLanes';
import { isSameMonth } from '@/domain/calendar/months';
import { DayCircle, type DayLook } from '../DayCircle';
import { useDayNames } from '../useDayNames';
import { LANE_PITCH, MonthBar } from './MonthBar';

/**
 * Room for the day's number. The bars start below it, so the row's height and the top of the bar
 * layer both count from it.
 */
const DATE_HEIGHT = 30;
const HIDDEN_HEIGHT = 11;

interface Props {
  week: MonthWeek;
  month: string;
  /** The columns of these days in this week; -1 for another week. */
  selected: number;
  today: number;
  /** The column that the Tab key leads to. */
  stop: number;
  /** By column, as a text so that rows can tell whether it changed: "1" has a report. */
  reports: string;
  onSelectDate: (date: string) => void;
}

/** A week of the month: its days, and over them the bars of their tasks. */
export const MonthWeekRow = memo(function MonthWeekRow({
  week,
  month,
  selected,
  today,
  stop,
  reports,
  onSelectDate,
}: Props) {
  const { colors } = useThemeContext();
  const names = useDayNames();
  const { days, bars, lanes, hidden } = week;
  const hasHidden = hidden.some((count) => count > 0);
  // Two lanes with hidden tasks give 30 + 16 * 2 + 11 = 73. An empty week would give 30 and is
  // raised to 32. The 2 added in the style below makes up for the top margin of the cells.
  const height = Math.max(32, DATE_HEIGHT + LANE_PITCH * lanes + (hasHidden ? HIDDEN_HEIGHT : 0));
  // What a screen reader says for a day: its date, the titles of the bars that cross it, and the
  // count of hidden tasks, such as "+2". Empty parts are filtered out, so no stray commas remain.
  const titlesOf = (column: number) => {
    const titles = bars
      .filter(({ from, to }) => from <= column && to >= column)
      .map(({ task }) => task.title);
    return [names.whole(days[column] ?? ''), ...titles, hidden[column] ? `+${hidden[column]}` : '']
      .filter(Boolean)
      .join(', ');
  };
  // Today wins over chosen for the circle. A chosen today can still be told by the tinted
  // background of its cell.
  const lookOf = (column: number): DayLook => {
    if (column === today) return 'filled';
    return column === selected ? 'marked' : 'plain';
  };
  // A month has at least 28 days, so a week can't have foreign days at both ends, and one veil
  // from the first to the last is enough. With columns 0 to 2 outside, left is 0% and right is (6
  // - 2) / 7 = 57.14%.
  const outside = days.map((day) => !isSameMonth(day, month));
  return (
    <View style={[styles.week, { height: height + 2 }]}>
      {days.map((day, column) => (
        <Pressable
          key={day}
          role="radio"
          {...tabStop(column === stop)}
          aria-label={titlesOf(column)}
          aria-checked={column === selected}
          onPress={() => onSelectDate(day)}
          style={({ pressed }) => [
            styles.day,
            column === selected && { backgroundColor: withAlpha(colors.tint, 0x14) },
            pressed && styles.pressed,
          ]}
        >
          <DayCircle day={dayOfMonth(day)} look={lookOf(column)} size={26} />
          {reports[column] === '1' ? (
            <View style={[styles.report, { backgroundColor: colors.tint }]} />
          ) : null}
          {hidden[column] ? (
            <Text allowFontScaling={false} style={[styles.hidden, { color: colors.textSecondary }]}>
              {`+${hidden[column]}`}
            </Text>
          ) : null}
        </Pressable>
      ))}
      {/* The days name their tasks. */}
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.bars}>
        {bars.map((bar) => (
          <MonthBar key={bar.task.clientId || bar.task.id} bar={bar} />
        ))}
      </View>
      {outside.includes(true) ? (
        <View
          style={[
            styles.veil,
            { backgroundColor: withAlpha(colors.background, 0x80) },
            { left: share(outside.indexOf(true)), right: share(6 - outside.lastIndexOf(true)) },
          ]}
        />
      ) : null}
    </View>
  );
}, isSame);

const share = (columns: number) => `${(columns * 100) / 7}%` as const;

/** Each change of a task lays out all weeks anew; most look the same afterwards. */
function isSame({ week: last, ...before }: Props, { week: next, ...after }: Props): boolean {
  // `week` was taken out above, so these are the plain props, compared by identity. `onSelectDate`
  // is among them: a new function on each render would make every row draw again.
  const names = Object.keys(before) as (keyof typeof before)[];
  if (names.some((name) => before[name] !== after[name])) return false;
  if (last === next) return true;
  // The first day stands for all seven. Tasks are compared as objects, so a task replaced by a
  // changed copy redraws the row, while a rebuilt bar around the same task in the same place
  // doesn't.
  return (
    last.days[0] === next.days[0] &&
    last.hidden.join() === next.hidden.join() &&
    last.bars.length === next.bars.length &&
    last.bars.every((bar, place) => {
      const other = next.bars[place];
      return (
        bar.task === other?.task && bar.lane === other.lane && bar.from === other.from && bar.to === other.to
      );
    })
  );
}

/**
 * The bar layer and the veil ignore the pointer; without that they would swallow the presses meant
 * for the days beneath.
 */
const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  day: { flex: 1, marginTop: 2, alignItems: 'center', borderRadius: 6, ...FOCUS_INSIDE },
  pressed: { opacity: 0.7 },
  report: { position: 'absolute', top: 3, right: 4, width: 5, height: 5, borderRadius: 3 },
  hidden: {
    position: 'absolute',
    bottom: 0,
    left: 3,
    height: HIDDEN_HEIGHT,
    lineHeight: HIDDEN_HEIGHT,
    fontSize: 9,
    fontWeight: '600',
  },
  bars: { ...StyleSheet.absoluteFill, top: DATE_HEIGHT + 2, pointerEvents: 'none' },
  veil: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'none' },
});
