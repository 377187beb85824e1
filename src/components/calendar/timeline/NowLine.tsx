/*
 * Draws a line with a knob at the current minute of the day, inside whichever column holds it.
 */
import { StyleSheet, View } from 'react-native';
import { NOW_ACCENT } from '@/domain/calendar/eventTone';
import { useMinuteOfDay } from '@/hooks/calendar/useToday';

/** Moves through today's column. */
export function NowLine() {
  // Minutes serve directly as points, as an hour is 60 high: 13:30 puts the line at 810.
  return (
    <View testID="now-line" style={[styles.line, { top: useMinuteOfDay() }]}>
      <View style={styles.knob} />
    </View>
  );
}

/**
 * The negative margin centres the line on its minute, and the knob sits just left of the column.
 */
const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 2,
    marginTop: -1,
    backgroundColor: NOW_ACCENT,
    pointerEvents: 'none',
  },
  knob: {
    position: 'absolute',
    left: -8,
    top: -3,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: NOW_ACCENT,
  },
});
