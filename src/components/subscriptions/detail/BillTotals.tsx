import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { SubscriptionLedger } from '@/domain/subscriptions/subscriptionLedger';
import { Amount } from '../Amount';
import { useSavedColor } from '../useSavedColor';

interface Props {
  ledger: SubscriptionLedger;
  currency: string;
}

/** What a bill has cost so far, and what its cancellations have saved. */
export function BillTotals({ ledger: { spent, saved, chargeCount }, currency }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const savedColor = useSavedColor();
  const paler = { color: colors.textSecondary };
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      <View style={styles.column}>
        <Text style={[styles.label, paler]}>{t('subscription.detail.spent')}</Text>
        <Amount isExact amount={spent} currency={currency} size={22} room={150} />
        <Text style={[styles.label, paler]}>{t('subscription.detail.charges', { count: chargeCount })}</Text>
      </View>
      {saved > 0 ? (
        <View style={[styles.column, styles.second, { borderLeftColor: colors.divider }]}>
          <Text style={[styles.label, paler]}>{t('subscription.detail.saved')}</Text>
          <View style={styles.saved}>
            <Glyph family="rounded" name="leaf" size={16} color={savedColor} />
            <Amount isExact amount={saved} currency={currency} size={22} room={120} color={savedColor} />
          </View>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: SPACE.l, padding: SPACE.l, borderRadius: RADIUS.paper },
  column: { flex: 1, gap: SPACE.xs },
  second: { paddingLeft: SPACE.l, borderLeftWidth: StyleSheet.hairlineWidth },
  label: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
  saved: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
