import { StyleSheet, Text, View } from 'react-native';
import { TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { ActivityMetricItem } from '@/domain/health/activitySections';
import { HealthCard } from '../HealthCard';
import { StatRow } from './StatRow';

interface Props {
  title: string;
  items: readonly ActivityMetricItem[];
  /** Left out, a card without figures is not there. */
  emptyHint?: string;
}

/** Figures of one kind, two to a row. */
export function MetricGridCard({ title, items, emptyHint }: Props) {
  const { colors } = useThemeContext();
  if (items.length === 0 && !emptyHint) return null;
  return (
    <HealthCard title={title}>
      {items.length === 0 ? (
        <Text style={[styles.hint, { color: colors.textSecondary }]}>{emptyHint}</Text>
      ) : (
        <View style={styles.grid}>
          {items.map((item) => (
            <View key={item.label} style={styles.cell}>
              <StatRow {...item} />
            </View>
          ))}
        </View>
      )}
    </HealthCard>
  );
}

const styles = StyleSheet.create({
  hint: { fontSize: TEXT_SIZE.small },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', paddingVertical: 6, paddingRight: 8 },
});
