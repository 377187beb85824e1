import { StyleSheet, View } from 'react-native';
import { CategoryDistributionCard } from '@/components/focus/insights/CategoryDistributionCard';
import { EnergyVsFocusCard } from '@/components/focus/insights/EnergyVsFocusCard';
import { TopTasksCard } from '@/components/focus/insights/TopTasksCard';
import { SPACE } from '@/components/ui/theme';

/** The week's focus, as the device counts it. */
export function WeekInsights({ weeksAgo }: { weeksAgo: number }) {
  // A report's week begins on its Monday.
  const week = { timeframe: 'week', offset: -weeksAgo, weekStartsOn: 1 } as const;
  return (
    <View style={styles.cards}>
      <EnergyVsFocusCard {...week} />
      <View style={styles.row}>
        <CategoryDistributionCard {...week} style={styles.half} />
        <TopTasksCard {...week} style={styles.half} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: SPACE.s },
  row: { flexDirection: 'row', gap: SPACE.s },
  half: { flex: 1 },
});
