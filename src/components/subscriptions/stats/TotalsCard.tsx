import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { SubscriptionStats } from '@/domain/subscriptions/subscriptionStats';
import { Amount } from '../Amount';
import { useSavedColor } from '../useSavedColor';

interface Props {
  stats: Pick<SubscriptionStats, 'thisYear' | 'allTime' | 'saved'>;
  currency: string;
}

/** What the bills have cost this year and in all, and what cancelling has saved. */
export function TotalsCard({ stats: { thisYear, allTime, saved }, currency }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { width } = useWindowDimensions();
  const savedColor = useSavedColor();
  const columns = [
    { label: t('subscription.stats.this_year'), amount: thisYear },
    { label: t('subscription.stats.all_time'), amount: allTime },
    ...(saved > 0 ? [{ label: t('subscription.stats.saved'), amount: saved, color: savedColor }] : []),
  ];
  const room = (width - 2 * SCREEN_EDGE) / columns.length - 2 * SPACE.m;
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      {columns.map(({ label, amount, ...look }, place) => (
        <View
          key={label}
          style={[styles.column, place > 0 && [styles.divided, { borderLeftColor: colors.divider }]]}
        >
          <Text numberOfLines={1} style={[styles.label, { color: colors.textSecondary }]}>
            {label}
          </Text>
          <Amount amount={amount} currency={currency} size={20} room={room} {...look} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', paddingVertical: SPACE.l, borderRadius: RADIUS.paper },
  column: { flex: 1, gap: SPACE.xs, paddingHorizontal: SPACE.m },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth },
  label: { fontSize: TEXT_SIZE.small },
});
