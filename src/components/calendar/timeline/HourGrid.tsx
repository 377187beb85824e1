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
      {HOURS.map((hour) => (
        <View key={hour} style={[styles.hour, { top: hour * HOUR_HEIGHT }]}>
          <Text allowFontScaling={false} style={[styles.label, { color: colors.textSecondary }]}>
            {hour === 0 ? '' : formatMinutes(hour * 60)}
          </Text>
          <View style={[styles.line, line]} />
        </View>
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

const styles = StyleSheet.create({
  grid: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  hour: { position: 'absolute', left: 0, right: 0, flexDirection: 'row' },
  label: {
    width: HOUR_AXIS,
    marginTop: -7,
    paddingRight: 8,
    fontSize: 10.5,
    lineHeight: 14,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
  },
  line: { flex: 1, height: 1 },
  columns: { ...StyleSheet.absoluteFill, left: HOUR_AXIS, flexDirection: 'row' },
  column: { flex: 1 },
  side: { width: 1, flex: 1 },
});
