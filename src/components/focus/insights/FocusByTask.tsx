import { StyleSheet, View } from 'react-native';
import { SPACE } from '@/components/ui/theme';
import type { InsightPeriod } from '@/hooks/focus/useInsights';
import { CategoryDistributionCard } from './CategoryDistributionCard';
import { TopTasksCard } from './TopTasksCard';

/** What the focus of a day, week or month went into: side by side, or one below the other on a narrow screen. */
export function FocusByTask(period: InsightPeriod) {
  return (
    <View style={styles.row}>
      <CategoryDistributionCard {...period} style={styles.card} />
      <TopTasksCard {...period} style={styles.card} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  card: { flexGrow: 1, flexBasis: 156, paddingHorizontal: SPACE.m },
});
