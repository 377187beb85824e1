import { StyleSheet, View } from 'react-native';
import { EnergyVsFocusCard } from '@/components/focus/insights/EnergyVsFocusCard';
import { FocusByTask } from '@/components/focus/insights/FocusByTask';
import { SPACE } from '@/components/ui/theme';

/** The week's focus, as the device counts it. */
export function WeekInsights({ weeksAgo }: { weeksAgo: number }) {
  // A report's week begins on its Monday.
  const week = { timeframe: 'week', offset: -weeksAgo, weekStartsOn: 1 } as const;
  return (
    <View style={styles.cards}>
      <EnergyVsFocusCard {...week} />
      <FocusByTask {...week} />
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: SPACE.s } });
