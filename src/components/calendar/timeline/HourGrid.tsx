import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { formatMinutes } from '@/domain/time/wallTime';
import { LINE_COLOR } from '../calendarLook';
import { HOUR_AXIS, HOUR_HEIGHT } from './measures';

/** The lines behind the events, and the hours beside them. */
export const HourGrid = memo(function HourGrid({ columns }: { columns: number }) {
  const { colors, currentTheme } = useThemeContext();
  const line = { backgroundColor: LINE_COLOR[currentTheme] };
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.grid}>
      {/* One text, which a phone draws sooner than 23. */}
      <Text allowFontScaling={false} style={[styles.labels, { color: colors.textSecondary }]}>
        {LABELS}
      </Text>
      {HOURS.map((hour) => (
        <View key={hour} style={[styles.line, line, { top: hour * HOUR_HEIGHT }]} />
      ))}
      <View style={styles.columns}>
        {Array.from({ length: columns }, (_, column) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a column has nothing but its place
          <View key={column} style={styles.column}>
            <View style={[styles.side, line]} />
          </View>
        ))}
      </View>
    </View>
  );
});

const HOURS = Array.from({ length: 24 }, (_, hour) => hour);
const LABELS = HOURS.slice(1)
  .map((hour) => formatMinutes(hour * 60))
  .join('\n');

const styles = StyleSheet.create({
  grid: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  labels: {
    position: 'absolute',
    // Each line of the text has the middle of its hour's height on the line of that hour.
    top: HOUR_HEIGHT / 2,
    width: HOUR_AXIS,
    paddingRight: 8,
    fontSize: 10.5,
    lineHeight: HOUR_HEIGHT,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
  },
  line: { position: 'absolute', left: HOUR_AXIS, right: 0, height: 1 },
  columns: { ...StyleSheet.absoluteFill, left: HOUR_AXIS, flexDirection: 'row' },
  column: { flex: 1 },
  side: { width: 1, flex: 1 },
});
