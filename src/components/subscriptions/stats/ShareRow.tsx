import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { TrackedSubscription } from '@/domain/subscriptions/subscription';
import type { StatsShare } from '@/domain/subscriptions/subscriptionStats';
import { useSubscriptionPrivacyStore } from '@/store/subscriptions/subscriptionPrivacy';
import { Amount } from '../Amount';
import { ServiceLogo } from '../ServiceLogo';
import { percentText } from './percentText';

interface Props {
  share: StatsShare<TrackedSubscription>;
  total: number;
  currency: string;
  isFirst: boolean;
  isLast: boolean;
  onPress: (bill: TrackedSubscription) => void;
}

/** What one bill has cost among all. */
export const ShareRow = memo(function ShareRow(props: Props) {
  const { share, total, currency, isFirst, isLast, onPress } = props;
  const { colors } = useThemeContext();
  const isHidden = useSubscriptionPrivacyStore(({ amountsHidden }) => amountsHidden);
  const { item, amount } = share;
  return (
    <Pressable
      role="button"
      onPress={() => onPress(item)}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: colors.card.background },
        isFirst && styles.first,
        isLast && styles.last,
        pressed && { opacity: 0.6 },
      ]}
    >
      <ServiceLogo name={item.name} logoUrl={item.logoUrl} size={34} />
      <View style={[styles.body, !isLast && [styles.divided, { borderBottomColor: colors.divider }]]}>
        <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
          {item.name}
        </Text>
        {isHidden ? null : (
          <Text style={[styles.percent, { color: colors.textSecondary }]}>{percentText(amount, total)}</Text>
        )}
        <Amount amount={amount} currency={currency} size={TEXT_SIZE.body} style={styles.amount} />
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingLeft: SPACE.l, ...FOCUS_INSIDE },
  first: { borderTopLeftRadius: RADIUS.paper, borderTopRightRadius: RADIUS.paper },
  last: { borderBottomLeftRadius: RADIUS.paper, borderBottomRightRadius: RADIUS.paper },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 56,
    paddingRight: SPACE.l,
  },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth },
  name: { flex: 1, fontSize: TEXT_SIZE.body, fontWeight: '500' },
  percent: { fontSize: TEXT_SIZE.small, fontVariant: ['tabular-nums'] },
  amount: { minWidth: 52, textAlign: 'right' },
});
