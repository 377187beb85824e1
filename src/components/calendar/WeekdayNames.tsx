import { StyleSheet, Text, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { useDayNames } from './useDayNames';

export const WEEKDAYS_HEIGHT = 28;

/** What stands above the columns of a month; each day's own name says it to screen readers. */
export function WeekdayNames({ days }: { days: string[] }) {
  const { colors } = useThemeContext();
  const names = useDayNames();
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.row}>
      {days.map((date) => (
        <Text
          key={date}
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={[styles.name, { color: colors.textSecondary }]}
        >
          {names.weekday(date)}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: WEEKDAYS_HEIGHT, alignItems: 'center' },
  name: { flex: 1, textAlign: 'center', fontSize: 12, fontWeight: '500' },
});
