/*
 * Draws one task as a coloured bar within a week row, placed purely by the lane and columns that
 * the month layout worked out. The position is absolute and in percent of the row, so the bar
 * needs no measuring and follows the width of the screen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { getEventTone } from '@/domain/calendar/eventTone';
import type { MonthBar as Bar } from '@/domain/calendar/monthLanes';
import { getTaskColor } from '@/domain/calendar/taskColor';
import { isFinished } from '@/domain/tasks/task';

const BAR_HEIGHT = 15;
/**
 * The bar and a gap of 1 below it. The week row multiplies the same pitch by its number of lanes
 * to get its height, so bars and row grow together.
 */
export const LANE_PITCH = BAR_HEIGHT + 1;

/** A task in a week of the month; at its open ends the bar runs into the edge. */
export function MonthBar({ bar }: { bar: Bar }) {
  const { currentTheme } = useThemeContext();
  // Columns count from 0 and `to` is included, hence the + 1 in the width. From 2 to 4 gives left
  // 200 / 7 = 28.57% and width 300 / 7 = 42.86%; lane 2 starts at 2 * 16 = 32.
  const { task, lane, from, to, roundStart, roundEnd } = bar;
  const tone = getEventTone(getTaskColor(task), currentTheme === 'dark');
  // A finished task changes its fill, its text colour and gets a line through the title, so it
  // doesn't depend on colour alone.
  const isDone = isFinished(task.status);
  return (
    <View
      style={[
        styles.place,
        { top: lane * LANE_PITCH, left: `${(from * 100) / 7}%`, width: `${((to - from + 1) * 100) / 7}%` },
      ]}
    >
      <View
        style={[
          styles.bar,
          { backgroundColor: isDone ? tone.doneFill : tone.fill },
          roundStart && styles.roundStart,
          roundEnd && styles.roundEnd,
        ]}
      >
        <Text
          numberOfLines={1}
          allowFontScaling={false}
          style={[styles.title, { color: isDone ? tone.doneText : tone.text }, isDone && styles.struck]}
        >
          {task.title.trim() || '•••'}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', height: BAR_HEIGHT },
  bar: { flex: 1, justifyContent: 'center', overflow: 'hidden', paddingHorizontal: 3 },
  roundStart: { marginLeft: 1, borderTopLeftRadius: 3, borderBottomLeftRadius: 3 },
  roundEnd: { marginRight: 1, borderTopRightRadius: 3, borderBottomRightRadius: 3 },
  /** Wider than the bar, which cuts it off: dots would take the room of two letters. */
  title: { width: 400, maxWidth: 400, textAlign: 'left', fontSize: 10, lineHeight: 13, fontWeight: '500' },
  struck: { textDecorationLine: 'line-through' },
});
