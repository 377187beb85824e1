import { StyleSheet, View } from 'react-native';
import { EnergyVsFocusCard } from '@/components/focus/insights/EnergyVsFocusCard';
import { FocusByTask } from '@/components/focus/insights/FocusByTask';
import { SPACE } from '@/components/ui/theme';
import { useDayStartMinute, useTimezone } from '@/store/shell/settings';

/** The week's focus, as the device counts it. */
export function WeekInsights({ weeksAgo }: { weeksAgo: number }) {
  // A report's week begins on its Monday, and its days when the user's do.
  const days = { timezone: useTimezone(), dayStartMinute: useDayStartMinute() };
  const week = { timeframe: 'week', offset: -weeksAgo, weekStartsOn: 1, days } as const;
  return (
    <View style={styles.cards}>
      <EnergyVsFocusCard {...week} />
      <FocusByTask {...week} />
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: SPACE.s } });
